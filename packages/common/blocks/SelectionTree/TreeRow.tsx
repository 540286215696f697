/*
 * Draws one node of a tree as a row with an indent, a fold arrow and a tick box with its label.
 * The arrow and the rest of the row are separate press areas, which report the node's id to
 * `onFold` and `onTick`. What is ticked or folded is decided by the parent and comes back through
 * the props.
 */
import type {Mark} from '@tamo/core/trees'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {useLocale} from '@tamo/tamo/theme'
import {CheckPress} from '@tamo/theme/check-press'
import {TOKEN} from '@tamo/theme/foundation'
import {memo} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import {indentOf} from './indentOf'

type TreeRowProps = {
  /**
   * Handed back to both handlers, so that one pair of functions can serve all rows.
   */
  id: string
  label?: string
  depth: number
  mark: Mark
  disabled?: boolean
  /** Absent for a node without children. */
  unfolded?: boolean
  onTick(id: string): void
  onFold(id: string): void
}

/**
 * `memo` compares the props one by one. Handlers made anew at each render of the list would make
 * every row draw again.
 */
export const TreeRow = memo(function TreeRow({
  id,
  label,
  depth,
  mark,
  disabled,
  unfolded,
  onTick,
  onFold,
}: TreeRowProps) {
  const {Theme} = useLocale({})
  // Matters for an unticked box only: a ticked or mixed one keeps its icon when disabled and is
  // just faded with its label.
  const empty = disabled ? 'weixuanzhongjinyong' : 'weixuanzhong'
  // "mixed" is truthy, so a partly ticked box gets the theme colour too.
  const boxColor = mark ? Theme.primary6 : TOKEN.grey_25
  return (
    <View style={[styles.row, {paddingLeft: indentOf(depth)}]}>
      {unfolded === undefined ? (
        <View style={styles.fold} />
      ) : (
        <Pressable
          role="button"
          aria-label={`${unfolded ? '收起' : '展开'}${label ?? ''}`}
          style={styles.fold}
          onPress={() => onFold(id)}
        >
          <TamoIconfontNew name={unfolded ? 'xiajiantou' : 'youjiantou'} size={14} color={TOKEN.grey_45} />
        </Pressable>
      )}
      <CheckPress
        checked={mark}
        disabled={disabled}
        aria-label={label}
        style={[styles.tick, disabled && styles.disabled]}
        onPress={() => onTick(id)}
      >
        <TamoIconfontNew
          name={mark === 'mixed' ? 'weiquanxuan' : mark ? 'xuanzhong' : empty}
          size={20}
          color={boxColor}
        />
        <Text numberOfLines={2} style={styles.label}>
          {label}
        </Text>
      </CheckPress>
    </View>
  )
})

/**
 * A node without children has an empty box of the same 40 in place of the arrow, so labels of one
 * depth line up. At depth 2 the tick area starts at 2 * 18 + 40 = 76.
 */
const styles = StyleSheet.create({
  row: {minHeight: 44, flexDirection: 'row'},
  fold: {width: 40, alignItems: 'center', justifyContent: 'center'},
  tick: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_2, paddingRight: TOKEN.space_3},
  disabled: {opacity: 0.45},
  label: {flex: 1, color: TOKEN.grey_10, fontSize: TOKEN.font_size_4},
})
