/*
 * Describes the floors of three demo stores, keyed by store id, so that a lookup for another store
 * gives undefined. One has something of everything, one has no storehouses and nothing expiring,
 * and one has no tasks.
 */
import type {ShopTask, Storehouse} from '@tamo/core/requests/endpoints'
import {stores} from './people'

/**
 * `expiring` is a number of goods; 0 means that no prompt is due.
 */
type ShopFloor = {storehouses: Storehouse[]; tasks: ShopTask[]; expiring: number}

/** By the id of the store. */
export const shopFloors: Record<number, ShopFloor | undefined> = {
  [stores.nanshan.id]: {
    storehouses: [
      {id: 6101, name: '南山后仓', status: true},
      {id: 6102, name: '南山卖场仓', status: true, default_flag: true},
      {id: 6103, name: '南山旧冷库', status: false},
    ],
    tasks: [
      {fid: 'RW26001', task_type: 'REFORM'},
      {fid: 'RW26002', task_type: 'COMMON'},
      {fid: 'RW26003', task_type: 'COMMON'},
    ],
    expiring: 6,
  },
  [stores.futian.id]: {storehouses: [], tasks: [{fid: 'RW26011', task_type: 'REFORM'}], expiring: 0},
  [stores.luohu.id]: {storehouses: [{id: 6301, name: '罗湖卖场仓', status: true}], tasks: [], expiring: 2},
}
