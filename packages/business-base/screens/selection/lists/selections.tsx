/*
 * Maps each selection route to a function that turns the caller's parameters into the
 * configuration of its screen: model, search, look of the rows and the way an answer is made. An
 * entry has either `tapped`, which answers at once, or `picks`, which collects ticks until they
 * are confirmed. `partyOf` chooses between the two for stores, people and the like, and
 * `orderGoods` does so for order lines. Entries are put together by spreading, so where two parts
 * set the same key the later one wins.
 */
import type {SelectRouteParams} from '@tamo/core/selection'
import {readParams, textIn} from '@tamo/core/utilities'
import type {ListModel, Row} from './listModel'
import * as models from './models'
import {earlierPicks, orderPicks, pair, partyPicks} from './picks'
import type {SelectionRoute} from './routes'
import {batchColumns, batchTable, GoodsRow, labelled, textRow} from './rows'
import type {Selection, SelectionFor} from './types'

/**
 * Made once, so that the screens which show just a name share one component.
 */
const named = textRow(({name}) => [name])
const coded = (label: string) => textRow(({name, code}) => [name, labelled(label, code)])

// As the two kinds of lists of the kit put it.
const none = (noun: string) => ({empty: `暂无${noun}数据`})
/**
 * The spaces around the text belong to it. `hasEnd` adds the note under the last row.
 */
const noneOfPages = (noun: string) => ({empty: ` 暂无${noun} `, hasEnd: true})

/**
 * Adds the wording to what `picks.ts` needs. Whether several can be picked isn't part of it, as
 * that comes from the caller's parameters.
 */
type Party = {
  /** Of the fields in which it goes back. */
  name: string
  noun: string
  /**
   * Follows the number in the counter: three stores give "已选门店：3家".
   */
  unit: string
  /** Said to whoever confirms without a pick. */
  required: string
  /**
   * The record's field that is handed back as the id; `id` when unset.
   */
  idKey?: string
  /** Also a single one is ticked first. */
  isConfirmed?: boolean
}

/**
 * Gives the part of a selection that makes the answer. A single pick without `isConfirmed` is
 * answered by the tap; several, or a single one to be confirmed, start from the caller's earlier
 * picks. `alongside` is merged here in the first case and left to the screen in the second.
 */
function partyOf(params: SelectRouteParams, party: Party, alongside?: object) {
  const {isMultiple} = params
  const {name, noun, unit, required, idKey, isConfirmed} = party
  // An undefined `idKey` may be passed on, since the destructuring defaults in `picks.ts` turn it
  // into 'id'. They wouldn't do so for null.
  const returned = {name, idKey, isMultiple}
  // `alongside` comes first because it may hold the caller's old values: with `storeId: 9` in it
  // and a tap on store 3, the answer has 3.
  if (!isMultiple && !isConfirmed) return {tapped: (row: Row) => ({...alongside, ...pair(returned, row)})}
  return {
    alongside,
    required,
    picks: partyPicks(returned, earlierPicks(params)),
    counter: isMultiple ? (count: number) => `已选${noun}：${count}${unit}` : undefined,
  }
}

/** Gives back what the caller has sent; what it hasn't would wipe parameters of its own. */
const handedBack = (params: SelectRouteParams, ...names: (keyof SelectRouteParams)[]) =>
  Object.fromEntries(names.filter(name => params[name] !== undefined).map(name => [name, params[name]]))

/** Also when it is unset: the caller still has that of an earlier pick. */
const fieldOf = ({field}: SelectRouteParams) => ({field})

const store = {name: 'store', noun: '门店', unit: '家', required: '请至少选择一家门店'}
const storeSearch = {placeholder: '请输入门店名称/代码'}

/**
 * Takes no parameters, so the answer is just `houseId` and `house`. Screens that return more call
 * `house.tapped` and add to it.
 */
const house = {tapped: (row: Row) => pair({name: 'house'}, row)}

const supplier: SelectionFor = params => ({
  model: models.SelectReturnOrderSupplierModel,
  search: {placeholder: '请输入供应商名称/代码'},
  ...noneOfPages('供应商'),
  Row: coded('代码：'),
  ...partyOf(params, {name: 'supplier', noun: '供应商', unit: '家', required: '请至少选择一位客户'}),
})

/** Goods for the lines of an order. A single one goes back with all that its caller has sent. */
const orderGoods =
  (model: ListModel, isSearchRequired = false): SelectionFor =>
  params => ({
    model,
    search: {placeholder: '请输入名称/代码', required: isSearchRequired},
    ...noneOfPages('制单组合'),
    ...(params.isMultiple
      ? {
          Row: coded('商品代码：'),
          alongside: params.params,
          picks: orderPicks(params.orderDetailList),
          // Counts the lines whose `deleted` is 0, not the rows on the screen: marks of 0, 0, 1
          // and none give "已选组合：2条".
          counter: (count: number) => `已选组合：${count}条`,
        }
      : {Row: coded('代码：'), tapped: (row: Row) => ({...params, selectItem: {...row}})}),
  })

/** Rows that show what the screen will be like: nobody gets a pick from it. */
const sample = (
  names: string,
  further: object,
  own: Pick<Selection, 'Row'> & {required: string; placeholder?: string},
) => {
  // Ids follow from the place: the first name gets '111', the fifth '555'. The model is built
  // once, when `sample` is called, and shared by each opening of the screen.
  const model = models.fixedModel(
    names.split(' ').map((name, place) => ({id: `${place + 1}`.repeat(3), name, ...further})),
  )
  // The placeholder is taken out because it belongs under `search`; `Row` and `required` are
  // spread as they are.
  const {placeholder = '请输入商品名称/代码', ...parts} = own
  return () => ({
    ...parts,
    model,
    search: {placeholder},
    empty: '暂无记录',
    picks: partyPicks({name: 'sample'}, []),
    isSample: true,
  })
}

/**
 * These rows have no `id`; the answer is made from `value`.
 */
const directions = models.fixedModel([
  {label: '发货', value: false},
  {label: '退货', value: true},
])

/** What each selection screen lists and hands back. */
export const selections: Record<SelectionRoute, SelectionFor> = {
  SelectStore: params => ({
    model: models.commonSelectStoreModel,
    search: {...storeSearch, required: true},
    ...none('门店'),
    Row: coded('门店编号：'),
    ...partyOf(params, store, fieldOf(params)),
  }),

  // The caller may choose the field that is shown, by `label`, and the one handed back as the id,
  // by `value`. With `value: 'store_code'` a store with code S3 gives `storeId: 'S3'`.
  SelectNewStore(params) {
    const {isMultiple, storeChange} = params
    // A null from the caller counts as unset here, so the default label and the usual id apply.
    const {label = 'store_name', value: idKey} = readParams(params, {texts: ['label', 'value']})
    // A single pick shows the code before the name, as in "S3 | 人民广场店"; a part that is missing
    // takes its separator with it.
    const shown = (row: Row) => (isMultiple ? [row[label]] : [row.store_code, row[label]])
    // The callback has to be spread last to replace the `tapped` from `partyOf`. `void` drops
    // whatever it returns, so nothing goes back by the route as well. With several picks the
    // callback isn't used.
    return {
      model: models.SelectNewStoreModel,
      search: {placeholder: '请输入门店名称/代码查询'},
      ...none('门店'),
      Row: textRow(row => [shown(row).map(textIn).filter(Boolean).join(' | ')]),
      ...partyOf(params, {...store, idKey}, {...params, ...fieldOf(params)}),
      ...(storeChange && !isMultiple ? {tapped: row => void storeChange(row as never)} : {}),
    }
  },

  // With several, name and code share one line; a single pick has the code on a line below.
  SelectStoreRetail: params => ({
    model: models.RetailStoreModel,
    search: storeSearch,
    ...none('门店'),
    Row: params.isMultiple
      ? textRow(({name, code}) => [`${textIn(name)} ${labelled('门店编号：', code)}`])
      : coded('门店编号：'),
    ...partyOf(params, store, fieldOf(params)),
  }),

  SelectApplicationStore: params => ({
    model: models.orderStoreModel,
    search: storeSearch,
    empty: '暂无记录',
    Row: named,
    ...partyOf(params, store, fieldOf(params)),
  }),

  SelectHouse: () => ({model: models.commonSelectHouseModel, ...noneOfPages('仓库'), Row: coded('代码：'), ...house}),

  // `distributes` is one function for all calls, so the memo in `useRows` isn't undone by a new
  // filter. Without `newtype` there is no filter and all rows are shown.
  SelectNewHouse: ({newtype}) => ({
    model: models.commonSelectNewHouseModel,
    ...noneOfPages('仓库'),
    isShown: newtype ? distributes : undefined,
    Row: named,
    ...house,
  }),

  SelectApplicationHouse: params => ({
    model: models.orderHouseModel,
    empty: '暂无记录',
    Row: named,
    // `state` and `storeId` go back only if they were sent; a null counts as sent.
    tapped: row => ({...handedBack(params, 'state', 'storeId'), ...house.tapped(row)}),
  }),

  SelectEntryAndExit: params => ({
    model: directions,
    ...none('进出方向'),
    Row: textRow(({label}) => [label]),
    // The row itself doesn't go back, just its `value` as `flag`: true for "退货", false for "发货".
    tapped: ({value}) => ({...handedBack(params, 'type'), flag: value}),
  }),

  // The role is the title and also runs through the other texts: "司机" gives "请至少选择一位司机" and, with
  // two picked, "已选司机：2位".
  SelectBuyer(params) {
    const {role = '采购员'} = readParams(params, {texts: ['role']})
    return {
      title: role,
      model: models.commonSelectBuyerModel,
      ...noneOfPages(role),
      Row: named,
      ...partyOf(params, {name: 'buyer', noun: role, unit: '位', required: `请至少选择一位${role}`, isConfirmed: true}),
    }
  },

  SelectWholesaleCustomer: params => ({
    model: models.commonSelectWholesaleCustomerModel,
    search: {placeholder: '请输入客户名称/代码', required: true},
    ...none('批发客户'),
    Row: textRow(({name, client_type_desc}) => [name, labelled('客户类型：', client_type_desc)]),
    ...partyOf(params, {
      name: 'wholesaleCustomer',
      noun: '客户',
      unit: '位',
      required: '请至少选择一位客户',
      isConfirmed: true,
    }),
  }),

  SelectDistributionLine: params => ({
    model: models.commonSelectDistributionLineModel,
    search: {placeholder: '请输入线路名称/代码', required: true},
    ...none('配送线路'),
    Row: textRow(({line_name, line_code}) => [line_name, labelled('代码：', line_code)]),
    ...partyOf(params, {
      name: 'distributionLine',
      noun: '线路',
      unit: '条',
      required: '请至少选择一条路线',
      isConfirmed: true,
    }),
  }),

  SelectWholeClient: () => ({
    model: models.commonSelectNewWholeClientModel,
    search: {placeholder: '请输入批发客户名称'},
    ...noneOfPages('客户'),
    Row: named,
    // The keys are `clientId` and `client`, unlike the `wholesaleCustomer` ones of
    // `SelectWholesaleCustomer`.
    tapped: row => pair({name: 'client'}, row),
  }),

  SelectDriver: sample('王建军 李志强 张海涛 刘永明 陈国华', {}, {Row: named, required: '请至少选择一位司机'}),

  SelectRestockingLabel: sample(
    '紧急补货 日常补货 促销补货 新品铺货 临期换货',
    {number: '122122'},
    {
      Row: textRow(({name, number}) => [name, labelled('代码：', number)]),
      required: '请至少选择一种标签',
      placeholder: '请输入标签名称/代码',
    },
  ),

  SelectPurchaseGoods: orderGoods(models.commonSelectPurchaseGoodsModel),
  SelectReceiveOrderGoods: orderGoods(models.commonSelectNewGoodsModel),
  SelectReturnOrderGoods: orderGoods(models.commonSelectNewGoodsModel),
  SelectNewGoods: orderGoods(models.requestGoodsModel, true),

  // Lines that the caller brought along can't be taken out here, and the counter includes them:
  // two brought and two added give "已选商品：4条".
  SelectGoods: params => ({
    model: models.commonSelectGoodsModel,
    search: {placeholder: '请输入商品名称/代码'},
    ...noneOfPages('商品档案'),
    // Who asks for one gets the order back as it was.
    Row: params.isMultiple ? coded('商品代码：') : undefined,
    alongside: handedBack(params, 'id'),
    picks: orderPicks(params.orderDetailList, true),
    counter: params.isMultiple ? count => `已选商品：${count}条` : undefined,
  }),

  SelectCommodity: () => ({
    model: models.commonSelectCommodityModel,
    search: {placeholder: '请输入商品名称/代码', required: true},
    ...noneOfPages('商品档案'),
    Row: GoodsRow,
    tapped: row => pair({name: 'commodity'}, row),
  }),

  SelectReceiveOrderSupplier: supplier,
  SelectReturnOrderSupplier: supplier,

  SelectErpStockDetail(params) {
    const {type, selectedId} = params
    // `type` is an index into the columns: 1 gives the expiry date. One that is unset or out of
    // range falls back to the batch number.
    const column = batchColumns[type as number] ?? batchColumns[0]
    return {
      model: models.SelectErpStockDetailModel,
      empty: '暂无数据',
      ...batchTable(column),
      // Compared as texts, so 12 matches '12'. Without the check for a `selectedId`, an unset one
      // would become 'undefined' and match rows that have no batch number.
      isPicked: ({batch_number}) => Boolean(selectedId) && String(batch_number) === String(selectedId),
      tapped: row => ({
        ...handedBack(params, 'item', 'fid', 'state'),
        [column.name]: row[column.field],
        batchItem: {...row},
      }),
    }
  },
}

/** Some services write their flags as 0 and 1. */
function distributes({store, distribution}: Row) {
  // A warehouse without a store, or with its own `distribution` flag set, is offered whatever the
  // store's flag says.
  if (!store || distribution === true || distribution === 1) return true
  const {enable_delivery_center: centre} = store as {enable_delivery_center?: unknown}
  // Strict on purpose of the cases: a flag that is missing is undefined, equals neither, and keeps
  // the warehouse out.
  return centre === false || centre === 0
}
