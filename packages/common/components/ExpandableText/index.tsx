import {useTextOverflow} from '@tamo/core/hooks'
import {useState} from 'react'
import {Pressable, StyleSheet, Text, type TextProps, View} from 'react-native'

/** A long text folds to a few lines until the reader asks for all of it. */
export function ExpandableText({numberOfLines = 3, ...text}: TextProps) {
  const [expanded, setExpanded] = useState(false)
  const [hasRoom, setHasRoom] = useState(false)
  const {isOverflowed, handleTextLayout} = useTextOverflow({maxLines: numberOfLines})
  // The line that is too many tells it. By the last one, a phone would tell only of its own paragraph.
  const folded = isOverflowed ? numberOfLines : numberOfLines + 1
  const shown = (
    <Text
      {...text}
      numberOfLines={expanded ? undefined : folded}
      onLayout={event => {
        setHasRoom(event.nativeEvent.layout.width > 0)
        text.onLayout?.(event)
      }}
      // On a covered page, where there is none, each letter is a line.
      onTextLayout={hasRoom ? handleTextLayout : undefined}
    />
  )
  return (
    <>
      {numberOfLines === 1 ? <View style={styles.single}>{shown}</View> : shown}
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
  toggle: {alignSelf: 'flex-start'},
  toggleText: {color: '#1549AA'},
})
