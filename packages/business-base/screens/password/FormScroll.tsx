/*
 * Scrolls a form so that the focused input stands near the top. The inner view hears the focus and
 * blur of the inputs within it, and the focused input is remembered so that the scroll view can
 * repeat the move when its own size changes, as when a keyboard takes room.
 */
import {TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, useRef} from 'react'
import {type HostInstance, ScrollView, type StyleProp, StyleSheet, TextInput, View, type ViewStyle} from 'react-native'

/** Where room is short, brings the row being written in to the top: it and the most of what follows stay in sight. */
export function FormScroll({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const written = useRef<HostInstance>(null)

  function follow(input: HostInstance | null) {
    // Kept for onLayout, whose event names no input. The null after a blur stops later layout
    // changes from scrolling.
    written.current = input
    if (!input || !content.current) return
    // Measured against the content and not the window, so y does not depend on how far the form is
    // scrolled already.
    input.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({y: y - TOKEN.space_1, animated: false}))
  }

  return (
    <ScrollView
      ref={scroll}
      style={styles.scroll}
      keyboardShouldPersistTaps="handled"
      onLayout={() => follow(written.current)}
    >
      <View
        ref={content}
        role="form"
        collapsable={false}
        style={style}
        onFocus={() => follow(TextInput.State.currentlyFocusedInput())}
        onBlur={() => follow(null)}
      >
        {children}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({scroll: {flex: 1}})
