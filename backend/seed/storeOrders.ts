/*
 * Makes up the order history of every demo store when the module loads, with dates counted back
 * from that day. Goods, quantities and states follow from the place in the history and the store's
 * id, so they stay the same from run to run.
 */
import {dayjs} from '@tamo/core/dates/dayjs'
import type {StoreRecord} from '@tamo/core/session'
import {batchesOf, goods} from './goods'
import {stores} from './people'
import {suppliers} from './supplyChain'

/**
 * By place, newest first; the last state also holds for all places after the seventh.
 */
const states = ['待审核', '配送中', '配送中', '待收货', '已完成', '已完成', '已完成']
const perStore = 40
/** Of the first lines in each store's newest order. */
const memos = ['早上送到，放后门', '要整箱']

const rounded = (money: number) => Math.round(money * 100) / 100

/** Replenishment orders of one store, two a day until yesterday. */
const ordersOf = ({id, store_name}: StoreRecord) =>
  Array.from({length: perStore}, (_, place) => {
    const store_id = Number(id)
    // Places 0 and 1 give yesterday, 38 and 39 the day 20 days ago.
    const date = dayjs()
      .subtract(1 + Math.floor(place / 2), 'day')
      .format('YYYY-MM-DD')
    // The first three of the goods lack something.
    const lines = Array.from({length: 2 + ((place * 3 + store_id) % 5)}, (_, number) => {
      // The lines of one order lie 7 apart, so none repeats an item.
      const item = goods[11 + ((place * 17 + number * 7 + store_id) % 480)]
      const {id, name, unit, price} = item
      const quantity = 2 + ((place + number * 5) % 18)
      return {
        ...{id, name, unit, quantity, money: rounded(price * quantity)},
        batch_number: place || number ? undefined : batchesOf(item)[0]?.batch_number,
        memo: place ? undefined : memos[number],
      }
    })
    // The afternoon order has the even place and the higher number, 02.
    return {
      fid: `DH${date.replaceAll('-', '')}${String(store_id % 100).padStart(2, '0')}${place % 2 ? '01' : '02'}`,
      store_id,
      store_name,
      supplier_id: suppliers[0].id,
      state: states[Math.min(place, states.length - 1)],
      create_time: `${date} ${place % 2 ? '09:12' : '15:40'}`,
      money: rounded(lines.reduce((total, {money}) => total + money, 0)),
      lines,
    }
  })

/** The newest first. */
export const storeOrders = Object.values(stores)
  .flatMap(ordersOf)
  .sort((one, other) => other.create_time.localeCompare(one.create_time))
