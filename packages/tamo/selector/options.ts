import type {GivenList} from '@tamo/theme/entries'
import type {ReactNode} from 'react'

export type SelectorOption<Value = unknown> = {
  label: ReactNode
  value: Value
  disabled?: boolean
  key?: string | number
}

export type FetchedOptions<Value, Params> = {
  params?: Params
  request?: (params: Params) => Promise<GivenList<SelectorOption<Value>>>
}

/** Not by the value: 1 and "1" are two choices but one key, and records make no keys at all. */
export const keyOf = ({key}: SelectorOption, index: number) => key ?? `at ${index}`
