import {FilterFrame, MOST_TAGS, PickCount} from '@tamo/common/blocks/FilterSection'
import {XTag} from '@tamo/common/components/XTag'
import {XTagSelect} from '@tamo/common/components/XTagSelect'
import {type BoxStyleProps, splitView} from '@tamo/common/styles/boxStyle'
import {useSteps} from '@tamo/tamo/held'
import {once} from '@tamo/theme/floating'
import {StyleSheet, View, type ViewProps} from 'react-native'
import type {Pick} from './usePicks'

export type Box = BoxStyleProps & ViewProps

type PickerFilterProps = Box & {
  title: string
  isMultiple?: boolean
  picks: Pick[]
  change: (picks: Pick[]) => void
  /** Without it there is no "选择". */
  onOpen?: () => void
  fieldName?: string
  /** How many of several picks stand side by side. */
  columns?: number
  /** A single pick takes what its row leaves, however short it is. */
  wide?: boolean
  /** A single pick can only be replaced. */
  kept?: boolean
  /** A press on the single pick does nothing. */
  locked?: boolean
}

/** Longer texts would be cut off in a chip of its own width. */
const SHORT = 5

/** Some store lists keep the name in a field of their own. */
const labelOf = ({id, record}: Pick, fieldName: string) =>
  String((record as Record<string, unknown>)[fieldName] ?? record.store_name ?? id ?? '')

/** The picks as chips, which a press takes out, and one that shows the selection screen. */
export function PickerFilter({
  title,
  isMultiple,
  picks,
  change,
  onOpen,
  fieldName = 'name',
  columns = 2,
  wide,
  kept,
  locked,
  children: _children,
  ...box
}: PickerFilterProps) {
  const [look, view] = splitView(box)
  const [, step] = useSteps(picks, change)
  const shown = picks.slice(0, MOST_TAGS).map(pick => ({name: labelOf(pick, fieldName), value: pick.id}))
  const frame = {...view, title, style: [look, view.style]}
  const opener = (top?: number) => (onOpen ? <XTag role="button" text="选择" mt={top} onPress={onOpen} /> : null)

  if (isMultiple) {
    return (
      <FilterFrame {...frame}>
        <XTagSelect
          isMultiple
          colNumber={columns}
          field={shown}
          value={shown.map(({value}) => value)}
          onChange={once((_, place) => step(now => now.filter(pick => pick !== picks[place])))}
        >
          <PickCount count={picks.length} />
          <View style={(!shown.length || shown.length >= columns - 1) && styles.outset}>{opener()}</View>
        </XTagSelect>
      </FilterFrame>
    )
  }

  const name = shown[0]?.name
  const filling = wide || (name?.length ?? 0) > SHORT
  return (
    <FilterFrame {...frame}>
      <View style={[styles.row, !filling && styles.outset]}>
        <View style={filling && styles.filling}>
          <XTag
            role="button"
            mt={0}
            fillWidth={filling}
            checked={!kept || Boolean(name)}
            text={name || (kept ? '选择' : '全部')}
            onPress={kept ? onOpen : locked ? undefined : () => change([])}
          />
        </View>
        {kept ? null : opener(0)}
      </View>
    </FilterFrame>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  filling: {flex: 1},
  // A chip of its own width stands a little inwards.
  outset: {marginLeft: -5},
})
