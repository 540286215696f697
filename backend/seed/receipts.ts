import {many} from './directories'
import {goods} from './goods'
import {suppliers} from './supplyChain'

const times = ['17:20:00', '14:05:00', '09:30:00']

/** The newest first, three a day. Each third has arrived, with one of the first goods missing. */
export const receipts = many(65, index => {
  const received = index % 3 === 2
  return {
    fid: `SH2612${String(65 - index).padStart(3, '0')}`,
    supplier_name: suppliers[(index % 12) * 21].name,
    create_time: `2026-12-${String(26 - Math.floor(index / 3)).padStart(2, '0')} ${times[index % 3]}`,
    state: received ? 'RECEIVED' : 'WAITING',
    lines: many(1 + (index % 4), place => {
      const {id, name, unit} = goods[(index * 7 + place * 13 + 4) % 400]
      const quantity = 4 + ((index + place * 3) % 9)
      return {item_id: id, name, unit, quantity, received: received ? quantity - (place ? 0 : 1) : 0}
    }),
  }
})
