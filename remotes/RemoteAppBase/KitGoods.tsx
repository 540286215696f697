/*
 * Lets a user search and browse goods through one list that can be arranged in two ways. The
 * chosen arrangement supplies the list's category and product requests, the search field supplies
 * the keyword, and both meet in TamoGoodsList. The keyword lives in the page, so it outlasts a
 * change of arrangement, while the list is keyed by arrangement and mounts afresh.
 */
import {PageWrapper} from '@tamo/common'
import {useDebounce} from '@tamo/core/hooks'
import {TamoGoodsList, TamoSearch, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {GoodsRow} from '../goods/GoodsRow'
import {goodsBrands, goodsCategories, goodsPage} from '../goods/goodsSource'
import {Choices} from './Choices'
import {ThemeSwitch} from './Sample'

/** The second has more chips than a row shows. */
const arrangements = {
  按品类: {categoryRequest: goodsCategories, productRequest: goodsPage},
  按品牌: {
    // Neither request waits for the other. Each group receives the same brands array as its
    // children, so three groups and five brands give five chips under each of the three.
    async categoryRequest() {
      const [groups, brands] = await Promise.all([goodsCategories(), goodsBrands()])
      return groups.map(({label, value}) => ({label, value, children: brands}))
    },
    // Turns the second-level choice into a brand filter: categoryTwo 7 becomes brands ['7'], and a
    // missing one becomes an empty array. Everything else asked for passes through unchanged.
    productRequest: ({categoryTwo, ...asked}: Parameters<typeof goodsPage>[0]) =>
      goodsPage({...asked, brands: categoryTwo ? [String(categoryTwo)] : []}),
  },
}

export default function KitGoods() {
  const [arrangement, setArrangement] = useState<keyof typeof arrangements>('按品类')
  const [keyword, setKeyword] = useState('')
  const search = useDebounce(setKeyword, 300)
  return (
    <PageWrapper title="商品浏览" theme="light-content">
      <ThemeSwitch />
      <Choices among={arrangements} chosen={arrangement} onChoose={setArrangement} />
      <TamoSearch
        placeholder="商品名称、代码或条码"
        containerStyle={styles.search}
        searchbarStyle={styles.field}
        onChange={text => search(text.trim())}
        // The next scanned code takes the place of the last.
        inputConfig={{selectTextOnFocus: true}}
      />
      <TamoGoodsList
        key={arrangement}
        {...arrangements[arrangement]}
        productParams={{keyword}}
        renderProductItem={({item}) => <GoodsRow item={item} />}
      />
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  search: {paddingTop: 0, backgroundColor: '#fff'},
  field: {backgroundColor: TOKEN.grey_05},
})
