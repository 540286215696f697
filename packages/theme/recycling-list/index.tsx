import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list'
import {Fragment, type ReactNode, type Ref, useMemo} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {entriesIn, type GivenList, placesIn} from '../entries'
import {drawAlong} from '../floating'
import {keysOf} from './keys'

export type RecyclingListHandle<Row> = FlashListRef<Row>

export type RecyclingListProps<Row> = Omit<FlashListProps<Row>, 'data' | 'renderItem'> & {
  data?: GivenList<Row>
  /** The index is that in `data`. */
  renderItem?: (info: {item: Row; index: number}) => ReactNode
  /** The rows hold no state, so what was drawn for one record can be reused for another. */
  stateless?: boolean
  ref?: Ref<RecyclingListHandle<Row>>
}

// Otherwise rows that a refresh puts on top stay out of sight.
const unanchored = {disabled: true}

// As a FlatList. With its own `flex: 1` it would be 0 high on a phone wherever its parent has no height.
const sized = {flex: null as never, flexGrow: 1, flexShrink: 1}

/** On a phone, a row that lies beside others would never grow wider than all of them together were before. */
const RoomyCell = ({style, ...cell}: ViewProps) => <View {...cell} style={[style, styles.roomy]} />

/** Keeps only the rows near the window mounted. It fills its parent; where that has no height, its rows give it one. */
export function RecyclingList<Row>({
  data: given,
  renderItem,
  keyExtractor,
  stateless = false,
  onRefresh,
  style,
  contentContainerStyle,
  ...list
}: RecyclingListProps<Row>) {
  const data = useMemo(() => entriesIn(given), [given])
  const places = useMemo(() => (data === given ? undefined : placesIn(given)), [data, given])
  // Rows without state are as well known by their places.
  const byPlace = stateless && !keyExtractor
  const keys = useMemo(
    () => (byPlace ? [] : keysOf(data, keyExtractor || undefined, places)),
    [byPlace, data, keyExtractor, places],
  )
  const refresh = () => {
    onRefresh?.()
    drawAlong()
  }
  const keyAt = (index: number) => keys[index] ?? `key${index}`
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={unanchored}
      CellRendererComponent={list.horizontal ? RoomyCell : undefined}
      {...list}
      onRefresh={onRefresh && refresh}
      data={data}
      keyExtractor={(_row, index) => keyAt(index)}
      renderItem={row => (
        <Fragment key={stateless ? undefined : keyAt(row.index)}>
          {renderItem?.({...row, index: places?.[row.index] ?? row.index})}
        </Fragment>
      )}
      style={StyleSheet.flatten([sized, style])}
      contentContainerStyle={[!data.length && styles.empty, contentContainerStyle]}
    />
  )
}

const styles = StyleSheet.create({empty: {flexGrow: 1}, roomy: {marginRight: -1000}})
