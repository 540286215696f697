import {toggled} from '@tamo/core/choices'
import type {GivenList, GivenRecord} from '@tamo/theme/entries'

/** An entry of `field`; the caller names the keys of its label and its value. */
export type ChoiceItem = GivenRecord

export type ChoiceProps<Choice> = {
  field?: GivenList<ChoiceItem>
  fieldValue?: string
  /** One value, or a list of them with `isMultiple`. */
  value?: Choice | null
  isMultiple?: boolean
}

const digitsOf = (value: unknown) => (typeof value === 'number' ? String(value) : value)

/** A single choice may come as a number or as its digits. */
export const sameValue = (a: unknown, b: unknown) => digitsOf(a) === digitsOf(b)

export const holds = (choice: unknown, value: unknown, isMultiple?: boolean) =>
  isMultiple ? Array.isArray(choice) && choice.includes(value) : sameValue(choice, value)

export const afterPress = <Choice>(choice: Choice | null | undefined, value: unknown, isMultiple?: boolean) =>
  (isMultiple ? toggled(choice as unknown[], value) : value) as Choice

export const labelOf = (item: ChoiceItem, key: string) => String(item[key] ?? '')
