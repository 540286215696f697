/*
 * Checks the list models against a test backend, signed in once for the whole file. A table reads
 * lists to their end and compares the number of rows and the first of them. The other tests cover
 * services that don't page, replies that must fail, and the fields of a request, for which nothing
 * is sent.
 */
import type {Page} from '@tamo/core/requests'
import {erpOrders} from '@tamo/core/requests/endpoints'
import {expect, test} from 'vitest'
import {servicesSignedInAs} from '../../../../../backend/signedInForTests'
import type {ListModel, Query, Row} from './listModel'
import * as models from './models'

const services = await servicesSignedInAs('zhouhm')
const nothing = {word: ''}
// The order models read this global at each call and would ask nobody without it.
globalThis.TAMOErpApi = erpOrders

/** As somebody who scrolls to the end. */
async function readAll({queryList}: ListModel, query: Query = nothing) {
  const pages: Page<Row>[] = []
  // pages.length is the number of the next page, from 0, and pages lets queryList recognise
  // repeated rows. The cap ends the loop should more stay true.
  do pages.push(await queryList(query, pages.length, undefined, pages))
  while (pages.at(-1)?.more && pages.length < 1100)
  return pages.flatMap(({rows}) => rows)
}

// Each entry has a title, the model, the query, the number of rows over all pages and a part of
// the first row. The 300 warehouses take two pages of 200, while the 50 goods must come in one
// reply.
test.each<[string, ListModel, Query, number, Row]>([
  ['all buyers', models.commonSelectBuyerModel, nothing, 40, {}],
  ['all warehouses', models.commonSelectNewHouseModel, nothing, 300, {name: '深圳南山科技园常温仓'}],
  ['the suppliers', models.SelectReturnOrderSupplierModel, {word: 'GYS10021'}, 1, {code: 'GYS10021'}],
  [
    'all batches, each with its stock and an order line without a quantity',
    models.SelectErpStockDetailModel,
    {...nothing, itemId: 100_010},
    60,
    {item_id: 100_010, ratio: 1, quantity: 0, stock_quantity: expect.any(Number)},
  ],
  ['stores in one reply', models.commonSelectStoreModel, {word: '机场'}, 45, {code: expect.any(String)}],
  ['as many goods as fit one reply', models.commonSelectPurchaseGoodsModel, nothing, 50, {item_id: 100_001}],
  [
    'lines of a new order, without an id',
    models.commonSelectGoodsModel,
    {word: '30000007'},
    1,
    {item_id: 100_007, id: ''},
  ],
  ['customers', models.commonSelectWholesaleCustomerModel, {word: 'KH10001'}, 1, {client_type_desc: '批发客户'}],
])('%s', async (_, model, query, count, first) => {
  const rows = await readAll(model, query)
  expect(rows).toHaveLength(count)
  expect(rows[0]).toMatchObject(first)
})

test.each([
  ['storehouse', models.commonSelectNewHouseModel, 200],
  ['stock.detail', models.SelectErpStockDetailModel, 20],
])('a service that doesn’t page gives each row once: %s', async (path, model, size) => {
  // Exactly one full page without a total, so queryList expects more and asks again, hence times:
  // 2. The second reply holds only known rows, which are dropped, and the reading ends.
  const rows = Array.from({length: size}, (_, id) => ({id}))
  services.fail({path, times: 2, text: JSON.stringify({code: 0, data: rows})})
  expect(await readAll(model)).toMatchObject(rows)
})

// The second reply reports success but holds no list; it has to fail as well, or it would read as
// nothing found.
test.each([
  [{code: 9, msg: '仓库正在维护'}, '仓库正在维护'],
  [{text: '{"code":"0","data":{}}'}, '没有收到列表数据，请稍后再试'],
])('%j is no empty list', async (failure, text) => {
  services.fail(failure)
  await expect(models.commonSelectHouseModel.queryList(nothing)).rejects.toThrow(text)
})

test('non-standard warehouses are asked for unless the caller names another kind', () => {
  // 2 is the default, so undefined and 2 both add the flag, and 1 leaves it out.
  const flags = [undefined, 2, 1].map(nonstandard => models.commonSelectHouseModel.fields({word: '', nonstandard}, 0))
  expect(flags.map(fields => 'nonstandard_wms_flag' in fields)).toEqual([true, true, false])
})

test('what a caller asks for goes before the own fields of the store lists', () => {
  const query = {word: '南山', queryParams: {status: 0, region: ''}, url: '/erp/qel.erp.deliverycenterstore.page'}
  // The caller's status 0 replaces the model's 1, while the empty region is dropped.
  expect(models.commonSelectStoreModel.fields(query, 0)).toEqual({
    status: 0,
    pageNum: 0,
    pageSize: 0,
    filterData: '{"type_code":"","word":"南山","origin":""}',
  })
  // This url is the one for which the word goes out twice, as keyword and as store_name.
  expect(models.SelectNewStoreModel.fields(query, 0)).toEqual({keyword: '南山', store_name: '南山', status: 0})
})
