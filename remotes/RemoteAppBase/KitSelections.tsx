/*
 * Opens business selection screens from a table of routes and parameters, and shows which
 * parameters have come back to this page. A press goes through open, which remembers the present
 * route parameters, notes the opening and navigates with this page's name as backRoute. When the
 * page renders again, its parameters are compared with the remembered ones, and the differences
 * appear under the group that was pressed. The last sample shows the shared store list, which one
 * opening receives as its model.
 */
import {useStoreListStore} from '@tamo/core/stores'
import {TamoButton, TamoText} from '@tamo/tamo'
import {useRef, useState} from 'react'
import {StyleSheet} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

type Opening = {label: string; route: string; params?: object}

const several = {isMultiple: true}
const goods = {item_id: 100_001, item_name: '青云谷乌龙茶 500ml'}
const orderDetailList = [
  {...goods, quantity: 3, deleted: 0},
  {item_id: 100_003, quantity: 2, deleted: 1},
  {item_id: 119_999, quantity: 7, deleted: 0},
]
const dates = ['2026-12-01', '2026-12-26']

/**
 * A label must be unique across all groups. It is the React key of its button and also decides
 * which group shows the reply, so a label used in two groups would show the same reply under both.
 */
const openings: Record<string, Opening[]> = {
  门店: [
    {label: '门店', route: 'SelectStore'},
    {label: '门店，多选', route: 'SelectStore', params: several},
    {label: '门店，返回代码', route: 'SelectNewStore', params: {value: 'store_code', type: 7}},
    {label: '门店，返回代码，多选', route: 'SelectNewStore', params: {...several, value: 'store_code'}},
    {label: '零售调价门店', route: 'SelectStoreRetail'},
    {label: '零售调价门店，多选', route: 'SelectStoreRetail', params: several},
    {label: '申请单门店', route: 'SelectApplicationStore'},
    {label: '申请单门店，多选', route: 'SelectApplicationStore', params: several},
  ],
  仓库: [
    {label: '非标仓库', route: 'SelectHouse'},
    {label: '全部仓库', route: 'SelectHouse', params: {nonstandard: 1}},
    {label: '仓库（新）', route: 'SelectNewHouse'},
    {label: '配送仓库', route: 'SelectNewHouse', params: {newtype: true}},
    {label: '申请单仓库', route: 'SelectApplicationHouse', params: {storeId: 2001, state: 'INIT'}},
    {label: '进出方向', route: 'SelectEntryAndExit', params: {type: 'BASKET'}},
  ],
  人员与客户: [
    {label: '采购员', route: 'SelectBuyer', params: {role: '采购员'}},
    {label: '采购员，多选', route: 'SelectBuyer', params: {...several, role: '采购员'}},
    {label: '批发客户', route: 'SelectWholesaleCustomer'},
    {label: '批发客户，多选', route: 'SelectWholesaleCustomer', params: several},
    {label: '批发客户（新）', route: 'SelectWholeClient'},
    {label: '配送路线', route: 'SelectDistributionLine'},
    {label: '配送路线，多选', route: 'SelectDistributionLine', params: several},
    {label: '司机', route: 'SelectDriver'},
    {label: '补货标签', route: 'SelectRestockingLabel'},
  ],
  商品与单据: [
    {label: '商品档案', route: 'SelectCommodity'},
    {label: '采购商品', route: 'SelectPurchaseGoods'},
    {label: '采购商品，多选', route: 'SelectPurchaseGoods', params: {...several, orderDetailList}},
    {label: '收货商品，多选', route: 'SelectReceiveOrderGoods', params: {...several, orderDetailList}},
    {label: '退货商品，多选', route: 'SelectReturnOrderGoods', params: {...several, orderDetailList}},
    {label: '要货商品，多选', route: 'SelectNewGoods', params: {...several, orderDetailList}},
    {label: '档案商品，多选', route: 'SelectGoods', params: {...several, orderDetailList, id: 88}},
    {label: '档案商品，单选', route: 'SelectGoods', params: {orderDetailList}},
    {label: '收货供应商', route: 'SelectReceiveOrderSupplier', params: {storeId: 2001}},
    {label: '退货供应商，多选', route: 'SelectReturnOrderSupplier', params: {...several, storeId: 2001}},
    {label: '库存批次', route: 'SelectErpStockDetail', params: {itemId: goods.item_id, item: goods, fid: 5}},
    {label: '库存到期日', route: 'SelectErpStockDetail', params: {itemId: goods.item_id, item: goods, type: 1}},
  ],
  其他: [
    {label: '日期', route: 'tamoDatePicker', params: {dateArr: dates}},
    {label: '网页', route: 'TamoNewPage', params: {title: '网页'}},
  ],
}

/**
 * JSON.stringify gives undefined for undefined or a function, and such a value is shown as 未设置.
 * Longer text is cut: 200 characters become the first 160 and an ellipsis.
 */
const short = (value: unknown) => {
  const text = JSON.stringify(value) ?? '未设置'
  return text.length > 160 ? `${text.slice(0, 160)}…` : text
}

/** Opens every selection screen, and shows the parameters that have come back. */
export default function KitSelections({navigation, route}: RemoteScreenProps) {
  // The route has no parameters when the page is first opened without any, and the empty object
  // lets the code below read it all the same.
  const given = route.params ?? {}
  // The ref takes its initial value from the first render alone; after that it changes just in
  // open. Being a ref, it can be updated without causing a render.
  const before = useRef(given)
  const [opened, setOpened] = useState<Opening>()
  const stores = useStoreListStore()

  // The snapshot must be taken before navigating, or parameters already present would later count
  // as part of the new reply. backRoute stands before the spread, so an opening could replace it
  // with one of its own.
  function open(opening: Opening) {
    before.current = given
    setOpened(opening)
    navigation.navigate(opening.route, {backRoute: route.name, ...opening.params})
  }

  // Passes the whole store together with the names of its list and its setter, so the receiving
  // screen can be told where to read and write by name.
  const storeList = {model: stores, listName: 'storeList', setListName: 'setStoreList', isMultiple: true}
  // Joined here and not in the constant above, because storeList depends on a hook. It is rebuilt
  // on each render and so carries the current store.
  const groups = {...openings, 写入门店列表: [{label: '查询门店', route: 'TamoSelectStore', params: storeList}]}
  // Compared by identity. If type was 7 before and is 7 now, it is left out, while an array
  // rebuilt with equal contents is listed as new. A parameter that has disappeared is not
  // reported, since the loop goes over the present ones.
  const came = Object.entries(given).filter(([name, value]) => before.current[name] !== value)
  const lines = came.map(([name, value]) => `${name}：${short(value)}`)
  // The reply appears under a group when one of its labels equals the opened one. Before anything
  // has come back, or when nothing differs, the line reads 没有.
  return (
    <SamplePage title="业务选择">
      {Object.entries(groups).map(([group, choices]) => (
        <Sample key={group} name={group}>
          {choices.map(opening => (
            <TamoButton key={opening.label} size="s" onPress={() => open(opening)}>
              {opening.label}
            </TamoButton>
          ))}
          {choices.some(({label}) => label === opened?.label) ? (
            <TamoText role="status" grey_45 font_size_2 style={styles.came}>
              {[`${opened?.label}，返回的参数`, ...(lines.length ? lines : ['没有'])].join('\n')}
            </TamoText>
          ) : null}
        </Sample>
      ))}
      <Sample name="useStoreListStore">
        <TamoText grey_45 font_size_2>
          {stores.storeList.map(({store_name}) => store_name).join('、') || '没有门店'}
        </TamoText>
      </Sample>
    </SamplePage>
  )
}

const styles = StyleSheet.create({came: {width: '100%'}})
