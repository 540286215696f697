/*
 * Declares the lists that people pick from, each as a listModel with its request, the fields it
 * sends and, where needed, a new shape for the rows. from asks an operation of CommonSelectApi,
 * fromOrders the order services. queryList calls fields, then ask, then shaped. A model with a
 * pageSize is read page by page; one without ends after its first reply.
 */
import {ask, dataOf, ErpHttp, type RequestOptions} from '@tamo/core/requests'
import {CommonSelectApi} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {removeEmpty} from '@tamo/core/utilities'
import {listModel, type Query, type Row} from './listModel'

type Operation = keyof typeof CommonSelectApi

/** Asks the service, and fails where it refuses or doesn't answer. */
const from = (name: Operation) => (fields: object, options?: RequestOptions) =>
  ask<unknown, object>(CommonSelectApi[name], fields, options)

/**
 * pageNum counts from 0, like the number that queryList hands to fields.
 */
const paged = (pageNum: number, pageSize: number) => ({pageNum, pageSize})
/** The old services take 0 for all. */
const whole = paged(0, 0)

/** How the old services are searched. */
const filterData = ({word}: Query) => ({filterData: JSON.stringify({type_code: '', word, origin: ''})})

export const commonSelectBuyerModel = listModel('commonSelectBuyer', {
  pageSize: 10,
  ask: from('getBuyer'),
  // The store is read at each request, so a change of store counts from the next one. removeEmpty
  // keeps zeros, and so the pageNum of the first page.
  fields: ({roleType}, number) =>
    removeEmpty({
      ...paged(number, 10),
      center_role_code: roleType,
      store_id: authModel.state.userInfo.store_info?.id,
    }),
})

export const commonSelectCommodityModel = listModel('commonSelectCommodity', {
  pageSize: 20,
  ask: from('getCommodity'),
  // The 20 must equal pageSize, by which queryList reckons whether more follows: with a total of
  // 45, page 1 ends at 40 and more is true, page 2 ends at 60 and it is false.
  fields: (query, number) => ({account_method: 2, ...paged(number, 20), ...filterData(query)}),
})

export const commonSelectNewHouseModel = listModel('commonSelectNewHouseModel', {
  pageSize: 200,
  ask: from('getNewHouse'),
  // paged comes last, so queryParams can't change the page or its size.
  fields: ({queryParams, word}, number) => ({...removeEmpty({...queryParams, keywords: word}), ...paged(number, 200)}),
})

/** Of many, the first 200; the others are searched. */
export const commonSelectNewWholeClientModel = listModel('commonSelectNewWholeClientModel', {
  ask: from('getNewWholeClient'),
  // The page stays 0 because, without a pageSize, queryList reports nothing more.
  fields: ({queryParams, word}) => ({...removeEmpty({...queryParams, keyword: word}), ...paged(0, 200)}),
})

/** What an order can hold: as many as the service gives at once; the others are searched. */
const orderGoods = (name: string, operation: Operation) =>
  listModel(name, {
    ask: from(operation),
    // keywords follows params, so the searched text wins over a field of that name, even when it
    // is empty.
    fields: ({params, word}) => ({...params, pageNum: 0, keywords: word}),
    // The id stays beside its copy in item_id, unlike in commonSelectGoodsModel, which empties it.
    shaped: row => ({...row, item_id: row.id}),
  })

export const commonSelectPurchaseGoodsModel = orderGoods('commonSelectPurchaseGoodsModel', 'getPurchaseGoods')
export const commonSelectNewGoodsModel = orderGoods('commonSelectNewGoodsModel', 'getreturnNewGoods')
export const requestGoodsModel = orderGoods('requestGoods', 'getNewGoods')

export const commonSelectDistributionLineModel = listModel('commonSelectDistributionLine', {
  ask: from('getDistributionLine'),
  // An empty search sends no word at all.
  fields: ({word}) => removeEmpty({word}),
})

/** A line of an order has an id only once it is saved. */
export const commonSelectGoodsModel = listModel('commonSelectGoodsModel', {
  pageSize: 20,
  ask: from('getCommodity'),
  fields: (query, number) => ({...paged(number, 20), ...filterData(query)}),
  // The id of the goods moves to item_id: {id: 7} becomes {item_id: 7, id: ''}.
  shaped: row => ({...row, item_id: row.id, id: ''}),
})

export const commonSelectHouseModel = listModel('commonSelectHouse', {
  pageSize: 20,
  ask: from('getHouse'),
  // nonstandard only decides on the flag and isn't sent itself; of the remaining query, filterData
  // takes the word alone.
  fields: ({storeId, nonstandard = 2, ...query}, number) => ({
    ...removeEmpty({store_id: storeId}),
    ...paged(number, 20),
    ...filterData(query),
    ...(nonstandard === 2 ? {nonstandard_wms_flag: 1} : {}),
  }),
})

/** The first 20; the others are searched. */
export const RetailStoreModel = listModel('RetailStoreModel', {
  ask: from('getStoreRetail'),
  // queryParams isn't read here, so a caller can't change the status as in commonSelectStoreModel.
  fields: query => ({status: 1, ...paged(0, 20), ...filterData(query)}),
})

/**
 * For this path SelectNewStoreModel sends the searched word under store_name, too.
 */
const centreStores = '/erp/qel.erp.deliverycenterstore.page'

export const SelectNewStoreModel = listModel('SelectNewStoreModel', {
  // A caller may name another path in url; a missing or empty one gives way to the default.
  ask: (fields, options, {url}) => dataOf(ErpHttp.post(url || CommonSelectApi.getNewStore.path, fields, options)),
  // queryParams comes last, so a caller's own keyword or store_name wins over the searched word.
  fields: ({word, url, queryParams}) =>
    removeEmpty({keyword: word, store_name: url === centreStores ? word : '', ...queryParams}),
})

export const commonSelectStoreModel = listModel('commonSelectStore', {
  ask: from('getStore'),
  // Later fields win: first the model's status and paging, then the search, then what the caller
  // asks. removeEmpty lets only filled fields override, so {status: 0, region: ''} changes the
  // status and nothing else.
  fields: ({queryParams, ...query}) => ({status: 1, ...whole, ...filterData(query), ...removeEmpty(queryParams)}),
})

export const commonSelectWholesaleCustomerModel = listModel('commonSelectWholesaleCustomer', {
  ask: from('getWholesaleCustomers'),
  // whole goes with the missing pageSize: the single reply is taken for the entire list.
  fields: query => ({status: 1, ...whole, ...filterData(query)}),
})

type ErpOrders = NonNullable<typeof TAMOErpApi>
type AskOrders = (orders: ErpOrders, fields: object, options?: RequestOptions) => Promise<unknown>

/** Read at each call: a remote application may bring its own. */
const fromOrders = (call: AskOrders) => (fields: object, options?: RequestOptions) =>
  ask(async () => globalThis.TAMOErpApi && call(globalThis.TAMOErpApi, fields, options), undefined)

/** A batch as a line of an order, which begins without a quantity. */
const asOrderLine = (row: Row): Row => ({
  ...row,
  item_id: row.id,
  item_name: row.name,
  item_code: row.code,
  item_bar_code: row.bar_code,
  ratio: 1,
  price: row.basic_price,
  money: 0,
  quantity: 0,
  stock_quantity: row.quantity,
})

/**
 * asOrderLine reads the batch as it came, so its quantity lives on as stock_quantity: a batch of
 * 12 becomes {quantity: 0, stock_quantity: 12}.
 */
export const SelectErpStockDetailModel = listModel('SelectErpStockDetailModel', {
  pageSize: 20,
  ask: fromOrders(({receiveOrder}, ...query) => receiveOrder.getStockDetail(...query)),
  // Without an itemId the request still names one item, 0; without a storeId it leaves store_ids
  // out.
  fields: ({storeId, itemId = 0}, number) => ({
    item_ids: [itemId],
    ...(storeId ? {store_ids: [storeId]} : {}),
    page_number: number,
    page_size: 20,
    source: 'APP',
  }),
  shaped: asOrderLine,
})

export const SelectReturnOrderSupplierModel = listModel('SelectReturnOrderSupplierModel', {
  pageSize: 20,
  ask: fromOrders(({receiveOrder}, ...query) => receiveOrder.getSupplier(...query)),
  // The zeros in page_num and client_type pass removeEmpty, while an empty keyword is dropped.
  fields: ({storeId, word}, number) =>
    removeEmpty({
      page_num: number,
      pageSize: 20,
      client_type: 0,
      actived: 1,
      source: 'APP',
      keyword: word,
      store_id: storeId,
    }),
})

/** The first 20; the others are searched. */
export const orderStoreModel = listModel('orderStores', {
  ask: fromOrders(({storeApplicationOrder}, ...query) => storeApplicationOrder.getAllStore(...query)),
  // The model's fields come last, so queryParams can add to them but not replace them.
  fields: ({queryParams, word}) => ({...queryParams, status: true, keyword: word, page_size: 20, source: 'APP'}),
  // The service names a store in store_name; Row and the other lists have it under name.
  shaped: row => ({...row, name: row.store_name as string}),
})

export const orderHouseModel = listModel('orderHouses', {
  ask: fromOrders(({storeApplicationOrder}, ...query) => storeApplicationOrder.getStoreHouse(...query)),
  // The store alone decides on the houses; a searched word isn't sent.
  fields: ({storeId}) => ({store_id: storeId, source: 'APP'}),
})

/** Rows that no service has to be asked for. */
export const fixedModel = (rows: Row[]) => listModel('fixed', {ask: async () => rows, fields: () => ({})})
