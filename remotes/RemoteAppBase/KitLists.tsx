/*
 * Shows the same stores in five list variants so that their loading, empty and failed states can
 * be compared. One row of choices picks the list component, the other picks the search passed to
 * it as params. All of them fetch through findStores: three hand it to the library list, while
 * Owned and Whole run it through a hook and pass the rows down themselves.
 */
import {InfoList, List, ListBottom, PageBody, PageWrapper, ProList, XRefreshList, XText} from '@tamo/common'
import {TamoFlatList} from '@tamo/common/widgets'
import {countedPage, Failure, type PageQuery, type RequestOptions, useLoad, usePages} from '@tamo/core/requests'
import {getNewStore} from '@tamo/core/requests/endpoints'
import {TamoToast, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Choices} from './Choices'
import {ThemeSwitch} from './Sample'

type Store = {store_name?: string; store_code?: string}
type Search = {keyword?: string; trouble?: 'late' | 'refused'}
type SampleProps = {params: Search}

/**
 * satisfies checks each entry but keeps the exact labels, so keyof below yields these five names.
 * An annotation as Record<string, Search> would widen them to string.
 */
const searches = {
  '45 家': {keyword: '机场'},
  '3000 家': {},
  没有: {keyword: '月球'},
  很慢: {keyword: '深圳', trouble: 'late'},
  失败: {trouble: 'refused'},
} satisfies Record<string, Search>

/**
 * trouble is taken out here and never reaches the service. 'refused' throws before anything is
 * requested, 'late' waits three seconds and then asks as usual, and without it the query goes out
 * at once.
 */
async function findStores({trouble, ...query}: Search & Partial<PageQuery>, options?: RequestOptions) {
  if (trouble === 'refused') throw new Failure('门店资料正在维护，请稍后再试')
  if (trouble === 'late') await new Promise(resolve => setTimeout(resolve, 3000))
  return getNewStore.data(query, options)
}

function StoreRow({item, index}: {item: Store; index: number}) {
  return (
    <View style={styles.row}>
      <XText font999 style={styles.number}>
        {index + 1}
      </XText>
      <XText style={styles.name}>{item.store_name}</XText>
      <XText font999>{item.store_code}</XText>
    </View>
  )
}

/**
 * Renders StoreRow as an element and does not call it as a function, so each row stays a component
 * of its own. Being at module level, the function also keeps its identity between renders.
 */
const drawStore = (row: {item: Store; index: number}) => <StoreRow {...row} />

/**
 * The header has to line up with StoreRow: the 48-wide first column matches the number, the middle
 * one shares the flex style of the name, and the outer margins equal the row's horizontal padding.
 */
const columns = () => [
  {label: '序号', containerStyle: [styles.column, styles.first]},
  {label: '门店', containerStyle: [styles.column, styles.name], clickItem: () => TamoToast.show('门店')},
  {label: '代码', containerStyle: [styles.column, styles.last]},
]

const Paged = ({params}: SampleProps) => (
  <>
    <List<Store> api={findStores} params={params} header={columns()} renderItem={drawStore} />
    <InfoList />
  </>
)

const Overlaid = ({params}: SampleProps) => (
  <ProList<Store> request={findStores} params={params} renderItem={drawStore} />
)

const WithSkeleton = ({params}: SampleProps) => (
  <ProList<Store> request={findStores} params={params} page_size={20} showSkeleton renderItem={drawStore} />
)

/** This list asks for nothing and knows no failure: both are its owner's. */
function Owned({params}: SampleProps) {
  // The hook supplies the page number, and the fixed size of 20 is added here. Both come after the
  // spread of params, so a search cannot override them.
  const {rows, total, loading, failed, again, refresh, loadMore} = usePages(
    async (number, options) =>
      countedPage(await findStores({...params, page_number: number, page_size: 20}, options), number),
    params,
  )
  // Data is withheld only while there are no rows and a request is running or has failed. With 20
  // rows loaded and the next page failing, the rows stay on screen along with the failure; with no
  // rows and neither condition, an empty list is passed on.
  const data = rows.length || !(loading || failed) ? {rows} : undefined
  return (
    <>
      <PageBody load={{data, loading: Boolean(loading), failed: failed?.text, offline: failed?.offline, again}}>
        {() => (
          <TamoFlatList<Store>
            list={rows}
            pagin={{total_elements: total}}
            RenderItem={StoreRow}
            ListHeaderItem={columns()}
            refreshing={loading === 'first'}
            onRefresh={refresh}
            onEndReached={loadMore}
          />
        )}
      </PageBody>
      <ListBottom total={total} totalName="门店数：" rightElement={<XText font999>已加载 {rows.length}</XText>} />
    </>
  )
}

function Whole({params}: SampleProps) {
  // Until the first answer, an empty object stands in for the data, so PageBody has something to
  // draw and the list shows its own loading over no rows. After a failure without data it stays
  // undefined and the failure is left to PageBody. While loading, the list gets no query, so it
  // cannot start a second one.
  const load = useLoad(findStores, params)
  return (
    <PageBody load={{...load, data: load.data ?? (load.failed ? undefined : {})}}>
      {({content}) => (
        <XRefreshList<Store>
          title="门店"
          list={content ?? []}
          loading={load.loading}
          query={load.loading ? undefined : load.again}
          itemRender={(item, index) => <StoreRow item={item} index={index} />}
        />
      )}
    </PageBody>
  )
}

/**
 * The values all accept SampleProps, which is what lets the page render whichever one is chosen
 * with the same params.
 */
const lists = {List: Paged, ProList: Overlaid, 骨架: WithSkeleton, TamoFlatList: Owned, XRefreshList: Whole}

/** The stores of the stand-in services in each of the lists. */
export default function KitLists() {
  const [list, setList] = useState<keyof typeof lists>('List')
  const [search, setSearch] = useState<keyof typeof searches>('45 家')
  // Another list is another component type, so React discards the old one with its loaded pages.
  // Another search keeps the component and only changes its params, whose objects are constants
  // and so stay the same between renders.
  const Shown = lists[list]
  return (
    <PageWrapper title="分页列表" theme="light-content">
      <ThemeSwitch />
      <Choices among={lists} chosen={list} onChoose={setList} />
      <Choices among={searches} chosen={search} onChoose={setSearch} />
      <View style={styles.body}>
        <Shown params={searches[search]} />
      </View>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: TOKEN.space_3,
    backgroundColor: '#fff',
  },
  body: {flex: 1},
  number: {width: 48},
  name: {flex: 1},
  column: {paddingVertical: TOKEN.space_2},
  first: {width: 48, marginLeft: TOKEN.space_3},
  last: {marginRight: TOKEN.space_3},
})
