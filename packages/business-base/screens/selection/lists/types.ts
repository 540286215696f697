import type {SelectRouteParams} from '@tamo/core/selection'
import type {ComponentType} from 'react'
import type {ListModel, Row} from './listModel'
import type {Picks} from './picks'

export type RowProps = {row: Row; checked: boolean}

type Common = {
  /** In the place of the title that the stack's header has. */
  title?: string
  model: ListModel
  /** `required`: a search for nothing only shows the placeholder. */
  search?: {placeholder: string; required?: boolean}
  /** Stands in the place of the rows when there are none. */
  empty: string
  /** Says under the last row that nothing follows. */
  hasEnd?: boolean
  /** Not every row of the model is one to pick. */
  isShown?: (row: Row) => boolean
  /** Above the rows. */
  Head?: ComponentType
}

/** A tap on a row hands it back at once; without anything to hand back, the screen only closes. */
export type Tapped = Common & {
  Row: ComponentType<RowProps>
  tapped: (row: Row) => object | undefined
  /** The row marks itself as the one that is picked already. */
  isPicked?: (row: Row) => boolean
}

/** Rows are ticked, and "确定" hands the picks back. */
export type Ticked = Common & {
  /** None: the rows are blank and can't be pressed. */
  Row?: ComponentType<RowProps>
  tapped?: undefined
  picks: Picks
  /** Tells beside "全选" how many are picked; none where only one can be. */
  counter?: (count: number) => string
  /** Shown where "确定" needs a pick. */
  required?: string
  /** What goes back with the picks. */
  alongside?: object
  /** Nobody gets the pick. */
  isSample?: boolean
}

/** What sets one selection screen apart from the others. */
export type Selection = Tapped | Ticked

/** Closes the screen, with what the caller gets. */
export type Leave = (answer: () => object | undefined) => void

export type SelectionFor = (params: SelectRouteParams) => Selection
