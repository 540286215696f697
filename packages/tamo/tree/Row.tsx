/*
 * Draws a node in one of three shapes: without a box, with a box that the label ticks too, or with
 * a box beside a label that opens. `ticked` and `labelTicks` choose the shape. The row keeps no
 * state: it reports through `onOpen` and `onTick`, and shows what comes back as props.
 */
import {textIn} from '@tamo/core/utilities'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {isValidElement, type ReactNode} from 'react'
import {type GestureResponderEvent, Pressable, StyleSheet, View} from 'react-native'
import {TamoCheckbox} from '../checkbox'
import {coverStringAndNodeToNode} from '../text'
import {useLocale} from '../theme'

type RowProps = {
  label: ReactNode
  isOpen: boolean
  /** Absent: the row has no box. */
  ticked?: boolean
  labelTicks: boolean
  onOpen: (event: GestureResponderEvent) => void
  onTick: () => void
}

export function Row({label, isOpen, ticked, labelTicks, onOpen, onTick}: RowProps) {
  const {Theme} = useLocale({})
  const name = textIn(label)
  const words = coverStringAndNodeToNode(
    isValidElement(label) ? label : name,
    [styles.label, isOpen && {color: Theme.primary6}],
    2,
  )
  const opener = (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      // Asked as soon as a finger or the mouse comes down, before a press or a scroll is known.
      onStartShouldSetResponderCapture={event => {
        onOpen(event)
        // False leaves the touch unclaimed, so a press or a scroll can still follow.
        return false
      }}
      // Keyboards and screen readers press without touching.
      onPress={event => isOpen || onOpen(event)}
      style={[styles.opener, ticked === undefined && styles.inset]}
    >
      {words}
    </Pressable>
  )
  // A label without text gives no accessibility label instead of an empty one.
  const box = {value: ticked, onChange: onTick, accessibilityLabel: name || undefined, gap: TOKEN.space_2}
  const look = [styles.row, isOpen && {backgroundColor: Theme.primary1}]

  if (ticked === undefined) return <View style={look}>{opener}</View>
  // The opener isn't drawn here; `tick` in Column opens the node itself. The outer Pressable is
  // kept out of the focus order and away from screen readers, so that they meet the box inside it
  // instead.
  if (labelTicks) {
    return (
      <Pressable accessible={false} tabIndex={-1} onPress={onTick} style={look}>
        <TamoCheckbox {...box} label={words} style={[styles.opener, styles.inset]} />
      </Pressable>
    )
  }
  return (
    <TamoCheckbox {...box} style={[look, styles.inset]}>
      {opener}
    </TamoCheckbox>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', minHeight: normalize(44)},
  inset: {paddingLeft: TOKEN.space_3},
  opener: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingVertical: TOKEN.space_1,
    paddingRight: TOKEN.space_1,
  },
  label: {flexShrink: 1, fontSize: TOKEN.font_size_4},
})
