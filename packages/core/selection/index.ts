import type {StoreRecord} from '@tamo/core/session'
import type {GivenValue} from '@tamo/theme/entries'

type Id = number | string

/** What a screen gives along when it sends a person off to pick something. Each selection screen reads its own. */
export type SelectRouteParams = {
  /** Route of the screen that gets the pick: the caller's own. */
  backRoute?: string
  isMultiple?: boolean
  /** What is picked already; lists in the same order where several may be picked. */
  selectedId?: Id | Id[] | null
  selected?: object | object[] | null
  /** Further fields of the list's request. */
  queryParams?: object
  /** Handed back as it came: tells several fields of one screen apart. */
  field?: unknown
  storeId?: Id
  /** Handed back as it came. */
  state?: unknown
  /** 2, or none: only warehouses that follow no standard. */
  nonstandard?: number
  /** Only warehouses of stores without a delivery centre, and those that distribute. */
  newtype?: unknown
  /** Whom one picks, in words for people, and the code that the service knows the role by. */
  role?: string
  roleType?: string
  /** The reply's form is recognised by itself; older callers announce it. */
  returnKey?: unknown
  /** Where the stores come from, and which of their fields are the text and the id. */
  url?: string
  label?: string
  value?: string
  /** Gets the store in the place of the caller's parameters. */
  storeChange?(store: StoreRecord): void
  /** For stock batches 0, 1 or 2: by number, expiry or production date. Otherwise handed back as it came. */
  type?: unknown
  /** The caller's order. The pick comes back as a copy of it. */
  orderDetailList?: OrderDetailLine[]
  params?: object
  id?: Id
  itemId?: Id
  item?: object
  fid?: Id
}

/** A line of a caller's order on its way to a selection screen and back; whatever else it holds travels along. */
export type OrderDetailLine = {
  item_id?: Id
  /** 0: ordered; 1: taken out, but still known to the service. */
  deleted?: number
  /** Added on the selection screen. */
  isNew?: boolean
  [field: string]: GivenValue
}
