import {useTextOverflow} from '@tamo/core/hooks'
import {useState} from 'react'
import {Pressable, StyleSheet, Text, type TextProps, View} from 'react-native'

/** A long text folds to a few lines until the reader asks for all of it. */
export function ExpandableText({numberOfLines = 3, ...text}: TextProps) {
  const [expanded, setExpanded] = useState(false)
  const {isOverflowed, handleTextLayout} = useTextOverflow({maxLines: numberOfLines})
  const limit = expanded ? undefined : numberOfLines
  return (
    <>
      {numberOfLines === 1 ? (
        <View style={styles.single}>
          <Text {...text} numberOfLines={limit} />
          {/* One line has none to compare it with: an unseen copy tells whether there is a second. */}
          {isOverflowed ? null : (
            <View aria-hidden pointerEvents="none" style={styles.copy}>
              <Text style={text.style} numberOfLines={2} onTextLayout={handleTextLayout}>
                {text.children}
              </Text>
            </View>
          )}
        </View>
      ) : (
        <Text {...text} numberOfLines={limit} onTextLayout={handleTextLayout} />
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
  copy: {position: 'absolute', top: 0, right: 0, left: 0, opacity: 0},
  toggle: {alignSelf: 'flex-start'},
  toggleText: {color: '#1549AA'},
})
