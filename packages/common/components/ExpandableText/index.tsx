import {useTextOverflow} from '@tamo/core/hooks'
import {useState} from 'react'
import {Pressable, StyleSheet, Text, type TextProps} from 'react-native'

/** A long text folds to a few lines until the reader asks for all of it. */
export function ExpandableText({numberOfLines = 3, ...text}: TextProps) {
  const [expanded, setExpanded] = useState(false)
  const {isOverflowed, handleTextLayout} = useTextOverflow({maxLines: numberOfLines})
  return (
    <>
      <Text {...text} numberOfLines={expanded ? undefined : numberOfLines} onTextLayout={handleTextLayout} />
      {isOverflowed && (
        <Pressable style={styles.toggle} accessibilityRole="button" onPress={() => setExpanded(!expanded)}>
          <Text style={styles.toggleText}>{expanded ? '收起' : '全文'}</Text>
        </Pressable>
      )}
    </>
  )
}

const styles = StyleSheet.create({toggle: {alignSelf: 'flex-start'}, toggleText: {color: '#1549AA'}})
