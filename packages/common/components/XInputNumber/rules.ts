import type {inputNumberRuleEnum} from '@tamo/core/enums'
import {formatInteger, formatMoney, formatQuantity, formatUnitPrice} from '@tamo/core/numbers'

type RuleName = keyof typeof inputNumberRuleEnum
export type NumberRule = RuleName | (string & {})

export type Rule = {
  /** How a value is shown, where it isn't as it comes. */
  show?: (value: string | number) => string
  /** What is kept of a typed text. */
  filter: (text: string, before: string) => string
  format: typeof formatMoney
}

/** Services write 12 as "12.000". */
const withoutZeros = (value: string | number) => String(value).replace(/\.0*$/, '')

function digits(text: string, before: string) {
  const all = text.replace(/\D/g, '')
  // Nothing but a stray point was typed, maybe into 1200.
  return all === before ? all : withoutZeros(text).replace(/\D/g, '')
}

function decimal(text: string, places: number) {
  const [whole, fraction] = text.replace(/[^\d.]/g, '').split('.')
  const digits = whole.replace(/^0+(?=\d)/, '')
  return fraction === undefined ? digits : `${digits || '0'}.${fraction.slice(0, places)}`
}

export const rules: Record<string, Rule | undefined> = {
  positiveInteger: {show: withoutZeros, filter: digits, format: formatInteger},
  positiveNumberWithDecimal2: {filter: text => decimal(text, 2), format: formatMoney},
  positiveNumberWithDecimal3: {filter: text => decimal(text, 3), format: formatQuantity},
  positiveNumberWithDecimal4: {filter: text => decimal(text, 4), format: formatUnitPrice},
} satisfies Record<RuleName, Rule>
