import {goods} from './goods'
import {stores} from './people'

const states = ['待审核', '配送中', '配送中', '待收货', '已完成', '已完成', '已完成']
const day = 86_400_000
const perStore = 40

const rounded = (money: number) => Math.round(money * 100) / 100

/** Replenishment orders of one store, two a day. */
const ordersOf = (store_id: number) =>
  Array.from({length: perStore}, (_, place) => {
    const date = new Date(Date.now() - Math.floor(place / 2) * day).toISOString().slice(0, 10)
    // The first three of the goods lack something.
    const lines = Array.from({length: 2 + ((place * 3 + store_id) % 5)}, (_, number) => {
      const {id, name, unit, price} = goods[11 + ((place * 17 + number * 7 + store_id) % 480)]
      const quantity = 2 + ((place + number * 5) % 18)
      return {id, name, unit, quantity, money: rounded(price * quantity)}
    })
    return {
      fid: `DH${date.replaceAll('-', '')}${String(store_id % 100).padStart(2, '0')}${place % 2 ? '01' : '02'}`,
      store_id,
      state: states[Math.min(place, states.length - 1)],
      create_time: `${date} ${place % 2 ? '09:12' : '15:40'}`,
      money: rounded(lines.reduce((total, {money}) => total + money, 0)),
      lines,
    }
  })

export const storeOrders = Object.values(stores).flatMap(({id}) => ordersOf(Number(id)))
