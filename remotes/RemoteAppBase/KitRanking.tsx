/*
 * Shows a ranking of stores that loads page by page, under a bar with the stores currently in the
 * shared store list. The chosen search gives a keyword to Ranking, whose hook useStores fetches
 * the pages and hands rows, paging state and the query function to XFRefreshList. Each row's
 * figures are made up from its index by rowOf. The request carries the keyword and paging, not the
 * stores named in the bar.
 */
import {PageWrapper} from '@tamo/common'
import {HomeCard, SelectStoreIcon, XFBottomUser, XFRefreshList} from '@tamo/common/widgets'
import {getNewStore} from '@tamo/core/requests/endpoints'
import {useStoreListStore} from '@tamo/core/stores'
import {TamoButton, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Choices} from './Choices'

const searches = {'45 家': '机场', '3000 家': '', 一家: '10500', 没有: '月球'}
const pageSize = 20

type Store = {store_name?: string; store_code?: string}

/** Holds the rows of a list that asks for its pages itself. */
function useStores(keyword: string) {
  // Rows, page and total sit in one state object, so a reply changes them together and the list
  // does not see a new page number with old rows.
  const [{rows, page, total}, setPages] = useState({rows: [] as Store[], page: 1, total: 0})
  const [isLoading, setLoading] = useState(false)

  // Pages count from 1 here and from 0 in the service, so query(2) asks for page_number 1.
  async function query(number: number) {
    setLoading(true)
    try {
      const reply = await getNewStore.data({keyword, page_number: number - 1, page_size: pageSize})
      const next = reply.content ?? []
      // Page 1 replaces the rows, which makes it the refresh, and later pages are appended: 20
      // rows and 20 more give 40. A failed request skips this step, so the page number stays at
      // the last one loaded.
      setPages(now => ({
        rows: number > 1 ? [...now.rows, ...next] : next,
        page: number,
        total: reply.total_elements ?? 0,
      }))
    } catch {
      TamoToast.show('排行没有加载出来，请稍后再试')
    } finally {
      setLoading(false)
    }
  }
  return {list: rows, page, pageSize, total, isLoading, query}
}

const columns = [{name: '配送额'}, {name: '现金'}, {name: '配送毛利率'}, {name: '退货额', hidden: true}]

/**
 * Sample figures fall with the index: at index 2 the first is 9864205.5 - 2469 = 9861736.5 and the
 * cash is 86418.
 */
const rowOf = ({store_name, store_code}: Store, index: number) => ({
  name: `${store_name},${store_code}`,
  details: [
    {name: '配送额', value: 9864205.5 - index * 1234.5, compare_value: '-1,280.00', compare_rate: '-2.1%'},
    {name: '现金', value: 86420 - index},
    {name: '配送毛利率', value: '23.6%', compare_value: '0.8', compare_rate: '3.5%'},
    {name: '退货额', value: 120},
    {name: '实际毛利', value: 1},
  ],
})

function Ranking({keyword}: {keyword: string}) {
  return (
    <XFRefreshList<Store>
      title="门店"
      {...useStores(keyword)}
      itemRender={(store, index) => <HomeCard iscompare index={index} item={rowOf(store, index)} dataList={columns} />}
    />
  )
}

/** A report about the stores in its header. The same page opens above it, with stores of its own. */
export default function KitRanking({navigation, route}: RemoteScreenProps) {
  const [search, setSearch] = useState<keyof typeof searches>('45 家')
  const stores = useStoreListStore(state => state.storeList)
  // The key on Ranking makes a new search start a fresh instance, with no rows and page 1, so a
  // late reply to the old search cannot mix into the new list. The button uses push, because
  // navigate to the route already on show would not stack a second copy.
  return (
    <PageWrapper title="排行" customRightIcon={<SelectStoreIcon />}>
      <View style={styles.bar}>
        <TamoText grey_45 font_size_3 numberOfLines={2} style={styles.names}>
          {`门店：${stores.map(({store_name}) => store_name).join('、') || '无'}`}
        </TamoText>
        <TamoButton size="s" onPress={() => navigation.push(route.name)}>
          打开下一页
        </TamoButton>
      </View>
      <Choices among={searches} chosen={search} onChoose={setSearch} />
      <XFBottomUser>
        <Ranking key={search} keyword={searches[search]} />
      </XFBottomUser>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_2,
    padding: TOKEN.space_3,
    backgroundColor: '#fff',
  },
  names: {flex: 1},
})
