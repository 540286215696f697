import type {Screens} from '../types'

export default {
  StoreOrder: () => import('./StoreOrder'),
  OrderLine: () => import('./OrderLine'),
  WaitingWork: () => import('./WaitingWork'),
  BrokenPage: () => import('./BrokenPage'),
} satisfies Screens
