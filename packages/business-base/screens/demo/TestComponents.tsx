/*
 * Lists links to the selection screens, so that each can be opened by hand with realistic params.
 * Every row of `targets` holds a label, a screen name and the params, and a press passes the last
 * two to `open`. Some screens get a store's state as `model`, together with the names of the list
 * and the setter to use, so what they choose can end up in a store shared with other screens.
 */
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {useOpenRoute} from '@tamo/core/navigation'
import {useOrderEditStore, useStoreFilterStore} from '@tamo/core/stores'
import {TamoText} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import {Pressable, ScrollView, StyleSheet} from 'react-native'
import {useStockQueryFilterStore} from './useStockQueryFilterStore'

/** Opens the selection screens of the base application, each with what its callers hand over. */
export function TestComponents() {
  const open = useOpenRoute()
  // The three stores are read without a selector, so each gives its whole state, values and
  // setters together. That is the form in which it is passed on as `model`, and any change in one
  // of them renders this list again with fresh params.
  const storeFilter = useStoreFilterStore()
  const order = useOrderEditStore()
  const stockQuery = useStockQueryFilterStore()

  // Shared by both storehouse rows. The newer screen's row spreads it and adds an empty
  // `selectedStores`; the spread makes a new outer object, while `model` and `postParams` stay the
  // same references.
  const storehouses = {
    isMultiple: false,
    model: stockQuery,
    listName: 'storehouseList',
    setListName: 'setStorehouseList',
    type: 'storeHouse',
    status: true,
    postParams: {store_id: 100000000838},
  }
  // Shared by two goods rows, of which the first adds a `backRoute`. Members of the store are
  // mostly given by name, as in `setListName`, but `onChangeList` receives the function itself.
  const goods = {
    isMultiple: true,
    model: order,
    listName: 'newGoodList',
    changeItem: 'changeItem',
    setListName: 'setDetails',
    postUrl: '/erp-mdm/qel.erp.item.short.page',
    chooseMode: 'checkBox',
    resetButton: true,
    isAdd: true,
    onChangeList: order.setNewGoodList,
  }
  // The label is also the React key of its row, so no two may be equal. Screen names stand without
  // the `RemoteAppBase.` prefix, which the press adds: `Notice` opens `RemoteAppBase.Notice`, with
  // undefined params because its row has none.
  const targets: [text: string, screen: string, params?: object][] = [
    ['选择门店-h5', 'DeprecatedSelectStoreH5', {isMultiple: false}],
    [
      '选择门店',
      'DeprecatedSelectStore',
      {
        isMultiple: true,
        setListName: 'setListName',
        listName: 'listName',
        postUrl: '/erp-mdm/qel.erp.store.short.page',
        postParams: {status: true},
      },
    ],
    [
      '选择门店-new',
      'DeprecatedSelectStoreNew',
      {title: '选择门店', backRoute: 'goBack', isMultiple: false, postParams: {status: true, center_flag: true}},
    ],
    [
      '选择门店区域',
      'DeprecatedSelectStoreArea',
      {
        model: storeFilter,
        listName: 'AreaList',
        setListName: 'setAreaList',
        isMultiple: true,
        postParams: {status: true},
        postUrl: '/erp-mdm/qel.erp.storearea.find',
      },
    ],
    [
      '选择门店标签',
      'DeprecatedSelectStoreLabel',
      {
        listName: 'LabelList',
        setListName: 'setLabelList',
        isMultiple: false,
        model: storeFilter,
        postUrl: '/erp-mdm/qel.erp.storelabel.find',
      },
    ],
    ['选择仓库', 'DeprecatedSelectStoreHouse', storehouses],
    ['选择仓库-new', 'DeprecatedSelectStoreHouseNew', {...storehouses, selectedStores: []}],
    ['选择供应商', 'DeprecatedSelectSupplier', {postParams: {status: true}}],
    [
      '选择分类',
      'DeprecatedSelectCategory',
      {
        type: 'page',
        listName: 'categoryList',
        setListName: 'setCategoryList',
        isMultiple: false,
        model: stockQuery,
        backRoute: 'goBack',
        postParams: {status: true},
      },
    ],
    ['选择商品', 'DeprecatedSelectGoods', {...goods, backRoute: 'productSalesAnalysis'}],
    ['选择商品-new', 'DeprecatedNewSelectGoods', goods],
    ['选择商品详情-Detail', 'DeprecatedNewSelectGoodsDetail', {isShowPrice: true}],
    [
      '选择商品详情-Details',
      'DeprecatedNewSelectGoodsDetails',
      {isShowPrice: true, item_id: 6779900011808, isEdit: true},
    ],
    ['公告', 'Notice'],
  ]

  return (
    <PageWrapper title="Demo" theme="light-content">
      <ScrollView contentContainerStyle={styles.list}>
        {targets.map(([text, screen, params]) => (
          <Pressable
            key={text}
            accessibilityRole="link"
            style={({pressed}) => [styles.row, pressed && styles.pressed]}
            onPress={() => open(`RemoteAppBase.${screen}`, params)}
          >
            <TamoText font_size_5>{text}</TamoText>
          </Pressable>
        ))}
      </ScrollView>
    </PageWrapper>
  )
}

/**
 * The gap of 1 leaves a thin line of the page's background between the white rows.
 */
const styles = StyleSheet.create({
  list: {padding: TOKEN.space_3, gap: 1},
  row: {padding: TOKEN.space_3, backgroundColor: '#fff'},
  pressed: {opacity: 0.7},
})
