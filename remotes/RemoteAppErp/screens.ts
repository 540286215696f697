/*
 * Names the screens of this remote; each is imported only when its function is called.
 */
import type {Screens} from '../types'

export default {
  StoreOrder: () => import('./StoreOrder'),
  Order: () => import('./Order'),
  OrderLine: () => import('./OrderLine'),
  WaitingWork: () => import('./WaitingWork'),
  BrokenPage: () => import('./BrokenPage'),
} satisfies Screens
