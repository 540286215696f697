/*
 * Draws one row with a box that ticks and a title that opens, marking the searched text in the
 * title. It keeps no state: presses are reported as the wanted new state, and the owner answers
 * with new props. A touch goes to the innermost Pressable, so the box ticks while the title and
 * the rest of the row open.
 */
import type {TreeValue} from '@tamo/core/trees'
import {textIn} from '@tamo/core/utilities'
import {Pressable, StyleSheet, Text} from 'react-native'
import {TamoCheckbox} from '../checkbox'
import {accent} from './accent'
import {type GivenNode, hasChildren} from './categories'

type CategoryItemProps = {
  item: GivenNode
  checked: boolean
  expanded?: boolean
  onCheck?(id: TreeValue, checked: boolean): void
  onExpand?(id: TreeValue, expand: boolean): void
  highlightText?: string
}

export function CategoryItem({item, checked, expanded = false, onCheck, onExpand, highlightText}: CategoryItemProps) {
  const title = textIn(item.title)
  const group = hasChildren(item)
  // Does nothing on a leaf; an expanded group asks to be closed.
  const open = () => group && onExpand?.(item.id, !expanded)
  const tick = () => {
    onCheck?.(item.id, !checked)
    // Ticking a closed group also opens it; unticking leaves it as it is.
    if (!checked && !expanded) open()
  }
  // Only the first hit is marked. For `shoes` in `Red Shoes`, `start` is 4 and `end` 9, so `Shoes`
  // is marked in its own case. Blank text or no hit gives -1 and the plain title.
  const start = highlightText?.trim() ? title.toLowerCase().indexOf(highlightText.toLowerCase()) : -1
  const end = start + (highlightText?.length ?? 0)
  return (
    // The box and the title speak for the row: a screen reader wouldn't find the box inside a button.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={open}
      style={({pressed}) => [styles.row, expanded && styles.open, pressed && styles.pressed]}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={tick}
        style={({pressed}) => [styles.box, pressed && styles.pressed]}
      >
        <TamoCheckbox accessibilityLabel={title} value={Boolean(checked)} onChange={tick} />
      </Pressable>
      <Pressable
        role={group ? 'button' : undefined}
        tabIndex={group ? 0 : -1}
        onPress={open}
        style={({pressed}) => [styles.name, pressed && styles.pressed]}
      >
        {start < 0 ? (
          <Text numberOfLines={1} style={[styles.title, expanded && styles.marked]}>
            {title}
          </Text>
        ) : (
          <Text numberOfLines={1} style={styles.title}>
            {title.slice(0, start)}
            <Text style={styles.marked}>{title.slice(start, end)}</Text>
            {title.slice(end)}
          </Text>
        )}
      </Pressable>
    </Pressable>
  )
}

/**
 * `open` follows `row` in the style array, so its white replaces the row's grey.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: 16,
    backgroundColor: '#F6F7F9',
  },
  open: {backgroundColor: '#FFFFFF'},
  pressed: {opacity: 0.7},
  box: {padding: 4},
  name: {flex: 1, marginLeft: 12},
  title: {fontSize: 14, lineHeight: 20, color: '#333333'},
  marked: {color: accent, fontWeight: '500'},
})
