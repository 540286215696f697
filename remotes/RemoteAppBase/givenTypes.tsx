// What an application's maker writes, with records and answers as services give them. It never runs: as long as it
// compiles, the types take it. It exports nothing by default, or it would be a screen.

import {useNavigation} from '@react-navigation/native'
import {
  ActionSheetSelect,
  FormPage,
  List,
  OrderTags,
  TamoFormProvider,
  UploadFiles,
  useForms,
  XTagSelect,
} from '@tamo/common'
import {SearchFilterHeader} from '@tamo/common/components/SearchFilterHeader'
import type {SmartTableProps} from '@tamo/common/components/SmartTable/types'
import {getRouteName} from '@tamo/common/config/remoteRoute'
import {useTabs} from '@tamo/core/hooks'
import {useHasAuth} from '@tamo/core/permissions'
import {feishuCallbackManager} from '@tamo/core/sign-in'
import {jsonStorage} from '@tamo/core/storage'
import {useSelectStore} from '@tamo/core/stores'
import {NewTamoUpload} from '@tamo/core/uploads'
import {mergedArray, reduceTotal} from '@tamo/core/utilities'
import {TamoDateRangePicker, TamoDepartmentPicker, TamoForm, TamoInput, TamoSelector, TamoSlider} from '@tamo/tamo'
import {CategoryFilter} from '@tamo/tamo/category-filter'
import {create} from '@tamo/theme/stores'
import {type ComponentType, useState} from 'react'
import {Text} from 'react-native'
import type {RemoteScreenProps} from '../types'

/**
 * TypeScript gives a type alias an implicit index signature but not an `interface`. A parameter
 * such as `Record<string, unknown>` would take the alias and refuse this, so turning it into a
 * `type` would make the check weaker.
 */
interface Goods {
  id: number
  item_name: string | null
  quantity: number | null
}

/**
 * Either field can be null, so whatever takes `lines` below has to accept null as well as a list.
 */
interface Order {
  memo: string | null
  lines: Goods[] | null
}

interface Store {
  id: number
  label: string
  title: string
}

/**
 * The list can be null inside a page, and `findStores` can answer null for the page itself, so
 * `List` has to take both.
 */
interface StorePage {
  content: Store[] | null
  total_elements: number | null
}

/**
 * `as const` makes this a readonly tuple, which a parameter typed as a plain mutable array would
 * refuse when `useHasAuth` is given it.
 */
const mayRead = ['采购单', '查询'] as const

/**
 * The type argument stands in a first, empty call and the initial state in the second.
 */
const useDraft = create<Order>()(() => ({memo: null, lines: []}))

/** Records that are declared as an `interface`, and null where a service has none. */
export async function records(order: Order, photo: {path: string; filename: string | null}) {
  // Taken from `getState()` and not from the hook, since `records` is a plain async function and
  // no component.
  const {setList, setDetail, onConfirm} = useSelectStore.getState()
  setList(order.lines)
  setDetail(null)
  onConfirm(order.lines)
  await jsonStorage.setItem('order', order)
  // The type argument says what comes back, and `kept?.memo` below allows for nothing being kept
  // under the key.
  const kept = await jsonStorage.getItem<Order>('order')
  // With null `lines` the second argument is undefined, and the photo's `filename` can be null
  // too, so the signature has to take both.
  await NewTamoUpload.uploadImage(photo, order.lines?.[0].id, {refType: null})
  // The two lists have different fields, and `first` has to carry those of both: the return value
  // reads `label` from the one and `checked` from the other.
  const [first] = mergedArray([{key: 'a', label: '门店'}], [{key: 'a', checked: true}])
  return [kept?.memo, reduceTotal(order.lines).num, first.label, first.checked, roleAuth({authorities: [null]})]
}

/** Handlers that name what they are given, or a state's setter in their place. */
export function Handlers({useStore, useHomeStore, useSelectStore: useLists}: RemoteScreenProps) {
  const {navigate} = useNavigation()
  const [, setCode] = useState('')
  // `code` goes straight into `setCode`, whose state began as a string, so the callback's argument
  // has to be typed to fit that.
  feishuCallbackManager.registerCallback('remote_order', ({code}) => setCode(code))

  const tabs = [{key: 'new', title: '新建', count: 1}]
  const {TabViewPro, ...settings} = useTabs({
    tabs,
    // The handler states its parameters' types itself, the third from the `tabs` above, so
    // `tab.count` is a number here. Added to the string `date` it is joined on as text: '05' and 1
    // give '051'.
    renderTab: (key: string, date: string, tab: (typeof tabs)[number]) => <Text key={key}>{date + tab.count}</Text>,
  })

  const {memo, lines} = useDraft()
  const {saleData} = useHomeStore()
  const [store] = useStore(state => state.storeList)
  // `useLists` is the screen's prop `useSelectStore` renamed, as the bare name would hide the
  // imported store that `records` uses.
  const [waiting] = useLists(state => state.waitHandleList)
  const isAllowed = useHasAuth(mayRead)
  function open() {
    // Both ways to call `navigate` have to compile: with a name that `getRouteName` works out, and
    // with a plain name and params in which `lines` may be null.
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

/** Words and orders as a constant or a state keeps them: as plain texts. */
const columns = [{code: 'quantity', name: '数量', align: 'right'}]
/**
 * `renderLabel` below reads `memo`, a field beyond `label` and `value`, so the selector has to
 * pass the option's own type through.
 */
const statuses = [{label: '已审', value: 1, memo: '可发货'}]
/**
 * Without `as const` both fields widen to `string`. A prop that allowed just 'ASC' or 'DESC' would
 * refuse the `sort` state made from this.
 */
const unsorted = {direction: '', property: ''}

/**
 * The cast lays `SmartTableProps` over whatever the global declares, so the two tables below are
 * checked against that type.
 */
const SmartTable = __TAMO_COMPONENT__.SmartTableV2 as ComponentType<SmartTableProps>

/**
 * `declare` gives a signature with no function behind it, which is enough for code that is
 * compiled and never run.
 */
declare function findStores(query: {page_number: number; region: string}): Promise<StorePage | null>

/** The same with controls. */
export function Controls({stores, text}: {stores: Store[] | null; text: string | null}) {
  // Without an initial value the state is `Store | undefined`, so `defaultValue` and `params`
  // below have to take undefined.
  const [store, setStore] = useState<Store>()
  // The setter itself serves as `onChange`, so what a control hands over has to fit `number |
  // null`.
  const [id, setId] = useState<number | null>(null)
  const [ids, setIds] = useState<number[]>([])
  // Here the direction is an exact union, where `sort` below has a plain string: `OrderTags` is
  // tried with the one and `SmartTable` with the other.
  const [order, setOrder] = useState<{direction: 'ASC' | 'DESC' | ''; property: string}>()
  const [sort, setSort] = useState(unsorted)
  const [forms] = useForms()
  // Takes one string, so it fits `TamoInput` as its handler directly, while the range pickers call
  // it with a text they have put together.
  const tell = (label: string) => forms.setCollectionsValues({label, store})
  return (
    <TamoFormProvider forms={forms} defaultValue={store}>
      <ActionSheetSelect
        visible
        setVisible={() => {}}
        lists={stores}
        onChange={setStore}
        selected={one => one.id === id}
      />
      <XTagSelect field={stores} value={id} onChange={setId} />
      <SmartTable dataSource={stores} onRowPress={setStore} columns={[{render: (value: number) => value.toFixed()}]} />
      <SmartTable columns={columns} selfOrder={sort} setSelfOrder={setSort} />
      <OrderTags defaultTag={order} onPress={setOrder} />
      <List api={findStores} params={store} renderItem={({item}) => item.label} />
      <List api={query => findStores({page_number: query.page_number, region: query.region})} />
      <FormPage name="store" lists={stores} onSelect={([one]: Store[]) => setStore(one)} fetchData={async () => null} />
      <SearchFilterHeader title={text} onFilterChange={setStore} />
      <UploadFiles show={false} onEdit={() => {}} onConfirm={() => {}} />

      <TamoSelector request={async () => null} value={id} onChange={setId} />
      <TamoSelector option={statuses} renderLabel={({memo}) => memo.trim()} />
      <CategoryFilter data={stores} onCheck={setIds} onConfirm={(_, [one]) => setStore(one)} />
      <TamoDateRangePicker onChange={([start, end]) => tell(start + end)} />
      <TamoDateRangePicker getValueFromEvent={label => ({label})} onChange={({label}: Store) => tell(label)} />
      <TamoSlider range value={ids} onChange={setIds} minimumRange={10} slideOnTap={false} />
      <TamoInput value={text} onChange={tell} />
      <TamoForm.Item name="departments" trigger="onOk">
        <TamoDepartmentPicker />
      </TamoForm.Item>
    </TamoFormProvider>
  )
}
