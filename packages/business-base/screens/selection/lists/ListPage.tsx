/*
 * Lays out what tap lists and tick lists share: a search band where the selection has one, its own
 * head, the paged rows and a footer from the caller. The caller also draws each row and brings the
 * list from useRows. A submitted text goes to list.search, and the rows that answer it come back
 * through the same list.
 */
import {SearchBand} from '@tamo/common/blocks/SearchBand'
import {PageBody} from '@tamo/common/components/PageBody'
import {SafeBottom} from '@tamo/common/components/SafeBottom'
import {TextWithLines} from '@tamo/common/components/TextWithLines'
import {XLoading} from '@tamo/common/components/XLoading'
import {PagedRows} from '@tamo/tamo/paged-rows'
import {colors} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import type {Row} from './listModel'
import type {Selection} from './types'
import type {Rows} from './useRows'

type ListPageProps = {
  selection: Selection
  list: Rows
  row: (row: Row) => ReactNode
  /** A change draws the rows again. */
  picks?: unknown
  footer?: ReactNode
}

/** Search, rows and foot of a selection screen. */
export function ListPage({selection, list, row, picks, footer}: ListPageProps) {
  const {search, empty, hasEnd, Head} = selection
  const {pages, rows} = list

  function submit(text: string) {
    // Where a text is required, an empty one shows the placeholder as a hint and leaves the rows
    // alone. Cancelling doesn't pass through here and searches for '' directly.
    if (search?.required && !text) showToast(search.placeholder)
    else list.search(text)
  }

  // PageBody gets an empty list that counts as loaded, just for its empty notice, so its child
  // draws nothing. The closing line needs at least one row and no further page, and so never
  // stands beside that notice.
  return (
    <>
      {search ? (
        <SearchBand
          placeholder={search.placeholder}
          // The next scanned code takes the place of the last.
          selectTextOnFocus
          onSubmit={submit}
          onCancel={() => list.search('')}
        />
      ) : null}
      {Head ? <Head /> : null}
      <View style={styles.list}>
        <PagedRows
          stateless
          pages={pages}
          data={rows}
          extraData={picks}
          renderItem={({item}) => row(item)}
          refreshing={false}
          onRefresh={pages.refresh}
          ListEmptyComponent={
            <PageBody load={{data: []}} empty={empty}>
              {() => null}
            </PageBody>
          }
          ListFooterComponent={
            hasEnd && rows.length && !pages.more ? <TextWithLines text="- 我也是有底线的 -" /> : null
          }
        />
        {/* Only over the rows: who waits for a late reply can still search again, or leave. */}
        <XLoading loading={pages.loading === 'first' && rows.length > 0} />
      </View>
      {footer}
      <SafeBottom />
    </>
  )
}

/**
 * minHeight also keeps the place of a row that TickList draws without content.
 */
export const rowStyles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#EEE',
    backgroundColor: colors.white,
  },
  pressed: {backgroundColor: colors.btnGrey},
})

const styles = StyleSheet.create({list: {flex: 1, backgroundColor: colors.white}})
