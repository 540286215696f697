/*
 * Lets the user pick one record from a short list whose rows the caller may draw itself. The pick
 * is stored as a key together with the rows it was made among, so new rows bring a new default.
 * With a confirm button a tap just marks the row and the button hands it back; without one the tap
 * does both.
 */
import {TamoButton} from '@tamo/tamo/button'
import {TamoToast} from '@tamo/tamo/toast'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {SingleCustomListItem} from '../ListItem/SingleCustomListItem'
import {earlierPicks, keyOf, labelOf} from './records'
import {SelectorPage} from './SelectorPage'
import {useShortList} from './sources'
import type {PageSelectorParams, SelectionRecord, SelectorProps} from './types'
import {useHandBack} from './useHandBack'

/** `selectIndex` counts only for the first rows. */
function defaultKey(shown: SelectionRecord[], params: PageSelectorParams, areFirst: boolean) {
  // Keys keep the order of the narrowed list, so `selectIndex` counts among the rows on show.
  const keys = shown.map(record => keyOf(record, params))
  // With keys a, b, c an index of 2 gives c, and an index of 5 gives undefined, so nothing is
  // picked.
  if (areFirst && params.selectIndex) return keys[params.selectIndex]
  const earlier = new Set(earlierPicks(params).map(record => keyOf(record, params)))
  // Records without a key are passed over, or two of them would match each other by "".
  return keys.find(key => key && earlier.has(key))
}

export function SingleCustomDataListPageSelector({params}: SelectorProps) {
  const {title, lists, argument, extraParams, fetchData, keyword, renderItem, confirmButton} = params
  const {leaveAndTell} = useHandBack(params)
  const short = useShortList(params, {
    given: lists,
    fields: () => ({...argument, ...extraParams}),
    fetchData,
    firstText: keyword ?? '',
  })
  const {rows} = short

  const [pick, setPick] = useState<{among?: SelectionRecord[]; key?: string}>({})
  // Set during render, so the new rows aren't shown with the old pick. It settles at once, because
  // `among` then equals `rows`; before the first rows both are undefined.
  if (rows !== pick.among) setPick({among: rows, key: defaultKey(short.load.data, params, !pick.among)})
  // Without the check for a key, an empty pick would mark each record that has none.
  const isPicked = (record: SelectionRecord) => Boolean(pick.key) && keyOf(record, params) === pick.key

  function tap(record: SelectionRecord) {
    setPick({among: rows, key: keyOf(record, params)})
    if (!confirmButton) leaveAndTell([record])
  }

  function confirm() {
    // Looks through all rows, not just those that the typed text leaves, so a hidden pick can
    // still be confirmed.
    const record = rows?.find(isPicked)
    if (record) leaveAndTell([record])
    else TamoToast.show('请选择')
  }

  return (
    <SelectorPage
      title={title}
      search={short.search}
      list={{short}}
      listStyle={confirmButton ? styles.aboveButton : undefined}
      rowKey={record => keyOf(record, params)}
      row={(record, place) => (
        <SingleCustomListItem
          {...place}
          item={record}
          label={labelOf(record, params)}
          selected={isPicked(record)}
          renderItem={renderItem}
          onChange={() => tap(record)}
        />
      )}
      footer={
        confirmButton ? (
          <View style={styles.floating}>
            <TamoButton type="primary" onPress={confirm}>
              {confirmButton}
            </TamoButton>
          </View>
        ) : null
      }
    />
  )
}

/**
 * The button floats over the end of the list; the padding lets the last row scroll clear of it.
 */
const styles = StyleSheet.create({
  aboveButton: {paddingBottom: 80},
  floating: {position: 'absolute', left: 16, right: 16, bottom: 34},
})
