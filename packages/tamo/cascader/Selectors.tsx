/*
 * Supplies the box and radio glyphs and the pressable that puts a node's state into them.
 * `Selector` asks `selection` for the state, turns it into a mark for both glyph and
 * accessibility, and sends a press back to `handleCheckboxChange`. The glyphs take no presses
 * themselves, so other components can set them inside targets of their own.
 */
import type {Mark} from '@tamo/core/trees'
import {CheckPress} from '@tamo/theme/check-press'
import {memo} from 'react'
import type {PressableProps} from 'react-native'
import {Square} from '../checkbox/Square'
import {TamoIconfont} from '../iconfont'
import {useLocale} from '../theme'
import type {CascaderOption} from './options'
import type {Selection} from './useCascaderSelection'

const selectorSize = 15

/** Only the box: what stands around it takes the press, being large enough for a finger. */
export const OptimizedCheckbox = memo(({mark, disabled}: {mark: Mark; disabled?: boolean}) => {
  const {Theme} = useLocale({})
  return <Square checked={mark} size={selectorSize} activeColor={Theme.primary6} disabled={disabled} />
})
// `memo` wraps an unnamed arrow function, so developer tools need the name set by hand.
OptimizedCheckbox.displayName = 'OptimizedCheckbox'

export function Radio({selected}: {selected: boolean}) {
  const {Theme} = useLocale({})
  return (
    <TamoIconfont
      aria-hidden
      name={selected ? 'danxuan' : 'danxuan-weixuanzhong'}
      size={selectorSize}
      color={selected ? Theme.primary6 : 'rgba(30, 33, 38, 0.45)'}
    />
  )
}

type SelectorProps = Pick<PressableProps, 'style' | 'accessibilityLabel'> & {
  node: CascaderOption
  selection: Selection
  multiple: boolean
  disabled?: boolean
}

/** A node's box or radio glyph, pressable by itself. */
export function Selector({node, selection, multiple, disabled, ...press}: SelectorProps) {
  const state = selection.getNodeSelectionState(node)
  const selected = state === 'all'
  // 'all' becomes true, 'partial' becomes 'mixed' and other states become false; a radio has no
  // mixed look and shows as unselected then.
  const mark = state === 'partial' ? 'mixed' : selected
  // A node that can't be selected is locked even if the caller didn't disable it.
  const locked = disabled || !selection.isSelectable(node)
  return (
    <CheckPress
      {...press}
      role={multiple ? 'checkbox' : 'radio'}
      checked={mark}
      disabled={locked}
      onPress={() => selection.handleCheckboxChange(node)}
    >
      {multiple ? <OptimizedCheckbox mark={mark} disabled={locked} /> : <Radio selected={selected} />}
    </CheckPress>
  )
}
