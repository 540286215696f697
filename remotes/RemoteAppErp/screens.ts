import type {Screens} from '../types'

export default {
  StoreOrder: () => import('./StoreOrder'),
  WaitingWork: () => import('./WaitingWork'),
  BrokenPage: () => import('./BrokenPage'),
} satisfies Screens
