/*
 * Asks a service for rows by keyword, page by page, and lists them as pressable rows under a
 * search box. The box only sets the keyword. `usePages` takes the keyword and the address as its
 * key and runs `load` for each page, which builds the record, posts it and turns the reply into a
 * page. The optional local filter works on the rows already loaded, so paging and the reference
 * keep to the unfiltered ones.
 */
import {
  type ApiEnvelope,
  countedPage,
  dataOf,
  ErpHttp,
  type Page,
  type PageReply,
  type RequestOptions,
  usePages,
} from '@tamo/core/requests'
import {PagedRows} from '@tamo/tamo/paged-rows'
import {colors} from '@tamo/theme/constants'
import {type ReactNode, type Ref, useImperativeHandle, useMemo, useState} from 'react'
import {StyleSheet} from 'react-native'
import {type NamedRow, nameOf, SearchRow, type SearchRowOptions, searchTips} from '../../blocks/SearchRow'
import {Search} from '../Search'
import {searchRecord, sharesCharacter} from './searching'

type SearchListProps<Row, Data> = SearchRowOptions<Row> & {
  onItemPress: (row: Row) => void
  url?: string
  /** Read for each request; a change alone asks for nothing. */
  params?: object | (() => object)
  /** The field that carries the keyword. */
  searchKey?: string
  /**
   * Without the box the keyword stays empty, since nothing else sets it.
   */
  showSearch?: boolean
  placeholder?: string
  /** Searches at every change of the text, not only on submitting. */
  immediatelySearch?: boolean
  /** Shows only the rows whose name shares a character with the keyword. */
  filterLocalEnable?: boolean
  /**
   * False: `load` never reports more, so the list ends with its first page.
   */
  pagination?: boolean
  /** Finds the rows in a reply of another form. */
  setData?: (reply: ApiEnvelope<Data>) => Row[] | null | undefined
  /**
   * An empty result falls back to the row's `name`.
   */
  renderLabel?: (row: Row) => ReactNode
  numberOfLines?: number
  renderSearchTips?: () => ReactNode
  /**
   * Gives all the rows loaded so far, also those that the local filter hides.
   */
  ref?: Ref<{getLists(): Row[]}>
}

/** Finds a row among those of a service. */
export function SearchList<Row extends NamedRow, Data = unknown>({
  url = '/kms/qel.kms.decorationcompany.find',
  params,
  searchKey,
  showSearch = true,
  placeholder,
  immediatelySearch = false,
  filterLocalEnable,
  pagination = true,
  setData,
  renderLabel,
  numberOfLines = 1,
  renderSearchTips,
  ref,
  ...options
}: SearchListProps<Row, Data>) {
  // Starts empty, so the first request carries an empty keyword; cancelling the search goes back
  // to that.
  const [keyword, setKeyword] = useState('')

  // `setData` sees the whole reply, and what it returns replaces the content of the page. Null or
  // undefined keeps the reply's own content, while an empty array counts as an answer. With a
  // count of 3, the numbers 0 and 1 have more and 2 is the last; a missing count is taken as 0 and
  // ends the list.
  async function load(number: number, request: RequestOptions, [first]: Page<Row>[]) {
    const search = {
      url,
      keyword,
      searchKey: searchKey || 'keyword',
      params: typeof params === 'function' ? params() : params,
    }
    const reply = await ErpHttp.post<Data>(url, searchRecord(search, number), request)
    const data = (await dataOf(reply)) as PageReply<Row>
    const content = setData?.(reply)
    const page = countedPage(content ? {...data, content} : data, number)
    // Only the first page is sure to count them.
    return {...page, more: pagination && number + 1 < ((first ?? page).count ?? 0)}
  }

  const pages = usePages(load, [url, keyword])
  const {rows} = pages
  useImperativeHandle(ref, () => ({getLists: () => rows}), [rows])

  // An empty keyword has to skip the filter: it has no character to share, so every row would be
  // dropped.
  const shown = useMemo(
    () => (filterLocalEnable && keyword ? rows.filter(row => sharesCharacter(nameOf(row), keyword)) : rows),
    [rows, filterLocalEnable, keyword],
  )

  return (
    <>
      {showSearch ? (
        <Search
          placeholder={placeholder || '搜索'}
          onSubmit={setKeyword}
          onChangeText={immediatelySearch ? setKeyword : undefined}
          onCancel={() => setKeyword('')}
        />
      ) : null}
      {searchTips(renderSearchTips?.())}
      <PagedRows
        stateless
        pages={pages}
        data={shown}
        style={styles.list}
        renderItem={({item, index}) => (
          <SearchRow
            item={item}
            rowKey={`${index} ${nameOf(item)}`}
            label={renderLabel?.(item) || item.name}
            numberOfLines={numberOfLines}
            style={styles.row}
            options={options}
          />
        )}
      />
    </>
  )
}
SearchList.displayName = 'SearchList'

const styles = StyleSheet.create({list: {flex: 1, backgroundColor: colors.white}, row: {padding: 10}})
