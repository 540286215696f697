export type Row = [label: string, value: number | string, unit?: string]

/** One block of a card. `unit` is that of the rows without their own. */
export type Part = {
  kind: 'figures' | 'amount' | 'bars' | 'line' | 'shares' | 'ranking' | 'progress' | 'tasks' | 'map'
  rows: Row[]
  unit?: string
}

export type CardHead = {
  title: string
  /** The time or the unit that the figures are for. */
  note?: string
  /** The home page leaves no gap under this card. */
  ownGap?: boolean
  /** The route behind "详情". */
  page?: string
  /** Stands at the foot, whatever the service says. */
  button?: {text: string; page: string}
}
