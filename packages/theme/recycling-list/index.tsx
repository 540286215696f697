import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list'
import {Fragment, type ReactNode, type Ref} from 'react'
import {StyleSheet} from 'react-native'

export type RecyclingListHandle<Row> = FlashListRef<Row>

export type RecyclingListProps<Row> = Omit<FlashListProps<Row>, 'renderItem'> & {
  renderItem?: (info: {item: Row; index: number}) => ReactNode
  /** The rows hold no state, so what was drawn for one record can be reused for another. */
  stateless?: boolean
  ref?: Ref<RecyclingListHandle<Row>>
}

const byPlace = (_row: unknown, index: number) => `key${index}`

// Otherwise rows that a refresh puts on top stay out of sight.
const unanchored = {disabled: true}

/** Keeps only the rows near the window mounted, and fills its parent. */
export function RecyclingList<Row>({
  renderItem,
  keyExtractor = byPlace,
  stateless = false,
  contentContainerStyle,
  ...list
}: RecyclingListProps<Row>) {
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={unanchored}
      {...list}
      keyExtractor={keyExtractor}
      renderItem={row => (
        <Fragment key={stateless ? undefined : keyExtractor(row.item, row.index)}>{renderItem?.(row)}</Fragment>
      )}
      contentContainerStyle={[!list.data?.length && styles.empty, contentContainerStyle]}
    />
  )
}

const styles = StyleSheet.create({empty: {flexGrow: 1}})
