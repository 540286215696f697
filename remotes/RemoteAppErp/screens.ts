import type {Screens} from '../types'

export default {
  StoreOrder: () => import('./StoreOrder'),
  BrokenPage: () => import('./BrokenPage'),
} satisfies Screens
