/*
 * Shows the caller's rows in a recycling list and narrows them by a typed keyword. The input calls
 * `search`, which stores the keyword, and the next render filters `data` by the name of each row.
 * Props that are not used here go on to every `SearchRow` as its options.
 */
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {RecyclingList, type RecyclingListHandle} from '@tamo/theme/recycling-list'
import {type ReactNode, useRef, useState} from 'react'
import {StyleSheet} from 'react-native'
import {type NamedRow, nameOf, SearchRow, type SearchRowOptions, searchTips} from '../../blocks/SearchRow'
import {Search} from '../Search'

type LockDataSearchListProps<Row> = SearchRowOptions<Row> & {
  data?: GivenList<Row>
  /** Anything but an empty value shows the search input. */
  searchName?: unknown
  /** The placeholder of the search input. */
  title?: string
  renderSearchTips?: () => ReactNode
}

/** Finds a row among those that its caller holds. */
export function LockDataSearchList<Row extends NamedRow>({
  data,
  searchName,
  title,
  renderSearchTips,
  ...options
}: LockDataSearchListProps<Row>) {
  const [keyword, setKeyword] = useState('')
  const list = useRef<RecyclingListHandle<Row>>(null)

  // The list returns to its top with each new keyword; otherwise a short result could appear at an
  // offset that belonged to a longer one.
  function search(text: string) {
    setKeyword(text)
    list.current?.scrollToOffset({offset: 0, animated: false})
  }

  // Before anything is typed, and after a cancel, the keyword has no characters and so every name
  // contains it.
  return (
    <>
      {searchName ? <Search placeholder={title} onChangeText={search} onCancel={() => search('')} /> : null}
      {searchTips(renderSearchTips?.())}
      <RecyclingList
        ref={list}
        stateless
        style={styles.list}
        data={entriesIn(data).filter(row => nameOf(row).includes(keyword))}
        renderItem={({item}) => (
          <SearchRow item={item} rowKey={`${nameOf(item)}key`} label={item.name} options={options} />
        )}
      />
    </>
  )
}
LockDataSearchList.displayName = 'LockDataSearchList'

const styles = StyleSheet.create({list: {flex: 1, backgroundColor: colors.white}})
