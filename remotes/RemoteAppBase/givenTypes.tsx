// What an application's maker writes, with records and answers as services give them. It never runs: as long as it
// compiles, the types take it. It exports nothing by default, or it would be a screen.

import {useNavigation} from '@react-navigation/native'
import {getRouteName} from '@tamo/common/config/remoteRoute'
import {useTabs} from '@tamo/core/hooks'
import {useHasAuth} from '@tamo/core/permissions'
import {feishuCallbackManager} from '@tamo/core/sign-in'
import {jsonStorage} from '@tamo/core/storage'
import {useSelectStore} from '@tamo/core/stores'
import {NewTamoUpload} from '@tamo/core/uploads'
import {mergedArray, reduceTotal} from '@tamo/core/utilities'
import {create} from '@tamo/theme/stores'
import {useState} from 'react'
import {Text} from 'react-native'
import type {RemoteScreenProps} from '../types'

interface Goods {
  id: number
  item_name: string | null
  quantity: number | null
}

interface Order {
  memo: string | null
  lines: Goods[] | null
}

const mayRead = ['采购单', '查询'] as const

const useDraft = create<Order>()(() => ({memo: null, lines: []}))

/** Records that are declared as an `interface`, and null where a service has none. */
export async function records(order: Order, photo: {path: string; filename: string | null}) {
  const {setList, setDetail, onConfirm} = useSelectStore.getState()
  setList(order.lines)
  setDetail(null)
  onConfirm(order.lines)
  await jsonStorage.setItem('order', order)
  const kept = await jsonStorage.getItem<Order>('order')
  await NewTamoUpload.uploadImage(photo, order.lines?.[0].id, {refType: null})
  const [first] = mergedArray([{key: 'a', label: '门店'}], [{key: 'a', checked: true}])
  return [kept?.memo, reduceTotal(order.lines).num, first.label, first.checked, roleAuth({authorities: [null]})]
}

/** Handlers that name what they are given, or a state's setter in their place. */
export function Handlers({useStore, useHomeStore, useSelectStore: useLists}: RemoteScreenProps) {
  const {navigate} = useNavigation()
  const [, setCode] = useState('')
  feishuCallbackManager.registerCallback('remote_order', ({code}) => setCode(code))

  const tabs = [{key: 'new', title: '新建', count: 1}]
  const {TabViewPro, ...settings} = useTabs({
    tabs,
    renderTab: (key: string, date: string, tab: (typeof tabs)[number]) => <Text key={key}>{date + tab.count}</Text>,
  })

  const {memo, lines} = useDraft()
  const {saleData} = useHomeStore()
  const [store] = useStore(state => state.storeList)
  const [waiting] = useLists(state => state.waitHandleList)
  const isAllowed = useHasAuth(mayRead)
  function open() {
    if (isAllowed) navigate(getRouteName('Erp', 'PurchaseOrder'))
    else navigate('SelectGoods', {orderDetailList: lines})
  }
  return (
    <>
      <Text onPress={open}>
        {[authModel.state.userInfos.name, store.store_name, waiting.name, saleData.total, memo]}
      </Text>
      <TabViewPro {...settings} />
    </>
  )
}
