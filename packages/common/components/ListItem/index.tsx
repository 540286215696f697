/*
 * Lays out a row in three parts: a prefix and label on 30% of the width, a value or component that
 * fills the rest, and a suffix. `drawn` turns each free part into something React Native can show,
 * and its null tells the row to fall back to `value`. The row is a button only if it is given
 * `onPress`.
 */
import {colors, fonts} from '@tamo/theme/constants'
import {isValidElement, type ReactNode} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import {XIcon} from '../XIcon'
import {rowStyles} from './rowStyles'

export {CheckListItem} from './CheckListItem'
export {TagType} from './CheckRow'

type ListItemProps = {
  label?: string | null
  value?: string | null
  /** In the place of `value`. */
  component?: ReactNode
  prefix?: ReactNode
  suffix?: ReactNode
  onPress?: () => void
}

/**
 * Zero is kept because it is worth showing; other falsy parts give null. Bare strings and numbers
 * are wrapped, since React Native draws them only inside a `Text`.
 */
function drawn(part: ReactNode) {
  if (!part && part !== 0) return null
  return isValidElement(part) ? part : <Text style={[styles.text, styles.centred]}>{part}</Text>
}

export function ListItem({label, value, component, prefix, suffix, onPress}: ListItemProps) {
  const look = [rowStyles.row, rowStyles.line, styles.row]
  const content = (
    <>
      <View style={styles.left}>
        {drawn(prefix)}
        <Text numberOfLines={2} style={styles.text}>
          {label}
        </Text>
      </View>
      <View style={styles.middle}>
        {drawn(component) ?? (
          <Text numberOfLines={2} style={[styles.text, styles.value]}>
            {value}
          </Text>
        )}
      </View>
      {drawn(suffix)}
    </>
  )
  if (!onPress) return <View style={look}>{content}</View>
  return (
    <Pressable role="button" style={look} onPress={() => onPress()}>
      {content}
    </Pressable>
  )
}

/**
 * The "back" icon is turned by 180 degrees to point the other way.
 */
export const ListItemWithArrow = (row: Omit<ListItemProps, 'suffix'>) => (
  <ListItem {...row} suffix={<XIcon name="back" size={14} color={colors.font666} style={styles.arrow} />} />
)

const styles = StyleSheet.create({
  row: {gap: 4},
  left: {width: '30%', flexDirection: 'row', alignItems: 'center', gap: 4},
  middle: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end'},
  text: {flexShrink: 1, color: '#333333', fontSize: fonts.size14, textAlign: 'left'},
  centred: {textAlign: 'center'},
  value: {textAlign: 'right'},
  arrow: {padding: 0, transform: [{rotate: '180deg'}]},
})
