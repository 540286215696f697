import {useTextOverflow} from '@tamo/core/hooks'
import {useState} from 'react'
import {Pressable, StyleSheet, Text, type TextProps, View} from 'react-native'

/** A long text folds to a few lines until the reader asks for all of it. */
export function ExpandableText({numberOfLines = 3, ...text}: TextProps) {
  const [expanded, setExpanded] = useState(false)
  const [width, setWidth] = useState(0)
  const {isOverflowed, handleTextLayout} = useTextOverflow({maxLines: numberOfLines})
  const shown = (
    <Text
      {...text}
      numberOfLines={expanded ? undefined : numberOfLines}
      onLayout={event => {
        setWidth(event.nativeEvent.layout.width)
        text.onLayout?.(event)
      }}
      // Without any room, as on a covered page, each letter is a line.
      onTextLayout={width ? handleTextLayout : undefined}
    />
  )
  // A browser tells whole pixels, which may be less than the text needs.
  const asWide = {minWidth: width + 0.5, maxWidth: width + 0.5}
  return (
    <>
      {numberOfLines === 1 ? <View style={styles.single}>{shown}</View> : shown}
      {/* A phone's last line tells only of its own paragraph: an unseen copy tells whether there is one line more. */}
      {isOverflowed || !width ? null : (
        <View aria-hidden pointerEvents="none" style={styles.copy}>
          <Text
            allowFontScaling={text.allowFontScaling}
            style={[text.style, asWide]}
            numberOfLines={numberOfLines + 1}
            onTextLayout={handleTextLayout}
          >
            {text.children}
          </Text>
        </View>
      )}
      {isOverflowed && (
        <Pressable style={styles.toggle} accessibilityRole="button" onPress={() => setExpanded(!expanded)}>
          <Text style={styles.toggleText}>{expanded ? '收起' : '全文'}</Text>
        </Pressable>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  single: {flexShrink: 1},
  copy: {position: 'absolute', top: 0, left: 0, opacity: 0},
  toggle: {alignSelf: 'flex-start'},
  toggleText: {color: '#1549AA'},
})
