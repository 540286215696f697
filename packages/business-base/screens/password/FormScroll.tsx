import {createContext, type ReactNode, use, useRef} from 'react'
import {ScrollView, type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle} from 'react-native'

const Follow = createContext<(row: View | null) => void>(() => {})

/** Where room is short, brings the row being written in to the top: it and the most of what follows stay in sight. */
export function FormScroll({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const written = useRef<View>(null)

  function follow(row: View | null) {
    written.current = row
    if (!row || !content.current) return
    row.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({y, animated: false}))
  }

  return (
    <ScrollView
      ref={scroll}
      style={styles.scroll}
      keyboardShouldPersistTaps="handled"
      onLayout={() => follow(written.current)}
    >
      <View ref={content} collapsable={false} style={style}>
        <Follow value={follow}>{children}</Follow>
      </View>
    </ScrollView>
  )
}

/** For a row in a `FormScroll`: the ref of its box, and the props of its input. */
export function useFormRow() {
  const follow = use(Follow)
  const row = useRef<View>(null)
  const input: Pick<TextInputProps, 'onFocus' | 'onBlur' | 'submitBehavior'> = {
    onFocus: () => follow(row.current),
    onBlur: () => follow(null),
    // The keyboard stays, for the next field or the next try.
    submitBehavior: 'submit',
  }
  return {row, input}
}

const styles = StyleSheet.create({scroll: {flex: 1}})
