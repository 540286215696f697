/*
 * Generates the chain's storehouses, suppliers, bulk buyers, purchasers and delivery lines from
 * short word lists. Ids and codes count up with the index, so the same record comes out each time,
 * and other seeds pick suppliers by position.
 */
import {brands, cities, colleagues, many, nameAt, stores} from './directories'

const rooms = '常温仓 冷藏仓 冷冻仓 物料仓 退货仓'.split(' ')

/** Five at each of the first 60 stores. A few records lack their store. */
export const storehouses = many(300, index => {
  // The store changes after every five records: index 7 is the third room, 冷藏仓's successor 冷冻仓, of
  // the second store.
  const {id: store_id, store_name, enable_delivery_center} = stores[Math.floor(index / 5)]
  const room = index % 5
  // Indexes 7, 107 and 207 lack `store` but keep `store_id`, so filtering by store still finds
  // them.
  return {
    id: 17_001 + index,
    code: `CK${10_001 + index}`,
    name: `${store_name?.replace(/店$/, '')}${rooms[room]}`,
    store_id,
    store: index % 100 === 7 ? undefined : {id: store_id, store_name, enable_delivery_center},
    distribution: room === 0,
    nonstandard_wms_flag: room > 2 ? 1 : 0,
  }
})

const goods = '食品 饮料 乳业 粮油 果业 日化 商贸'.split(' ')
const shops = '便利店 超市 酒楼 食堂 批发部'.split(' ')

export const suppliers = many(2000, index => ({
  id: 20_001 + index,
  code: `GYS${10_001 + index}`,
  name: `${nameAt(index, cities, brands, goods)}有限公司`,
}))

/** One of the first has no type. */
export const wholesaleClients = many(300, index => ({
  id: 25_001 + index,
  code: `KH${10_001 + index}`,
  name: nameAt(index, cities, brands, shops),
  client_type_desc: index === 3 ? undefined : ['批发客户', '团购客户', '加盟客户'][index % 3],
}))

/**
 * The cut to 40 comes after the filter, so it counts purchasers only. The first and every fourth
 * after it is a manager.
 */
export const buyers = colleagues
  .filter(({description}) => description.endsWith('采购员'))
  .slice(0, 40)
  .map(({id, name}, index) => ({id, name, center_role_code: index % 4 ? 'BUYER' : 'BUYER_MANAGER'}))

/** Two for the stores of each city. */
export const deliveryLines = many(40, index => ({
  id: 27_001 + index,
  line_code: `PS${101 + index}`,
  line_name: nameAt(index, cities, ['东线', '西线']),
  city: cities[index % cities.length],
}))
