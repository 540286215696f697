import type {inputNumberRuleEnum} from '@tamo/core/enums'
import {formatInteger, formatMoney, formatQuantity, formatUnitPrice} from '@tamo/core/numbers'

type RuleName = keyof typeof inputNumberRuleEnum
export type NumberRule = RuleName | (string & {})

export type Rule = {
  /** How a value is shown, where it isn't as it comes. */
  show?: (value: string | number) => string
  /** What is kept of a typed text. */
  filter: (text: string) => string
  format: typeof formatMoney
}

/** Services write 12 as "12.000", which one press of backspace would make 1200. */
const withoutZeros = (value: string | number) =>
  String(value)
    .replace(/(\.\d*?)0*$/, '$1')
    .replace(/\.$/, '')

function decimal(text: string, places: number) {
  const [whole, fraction] = text.replace(/[^\d.]/g, '').split('.')
  const digits = whole.replace(/^0+(?=\d)/, '')
  return fraction === undefined ? digits : `${digits || '0'}.${fraction.slice(0, places)}`
}

export const rules: Record<string, Rule | undefined> = {
  positiveInteger: {show: withoutZeros, filter: text => text.replace(/\D/g, ''), format: formatInteger},
  positiveNumberWithDecimal2: {filter: text => decimal(text, 2), format: formatMoney},
  positiveNumberWithDecimal3: {filter: text => decimal(text, 3), format: formatQuantity},
  positiveNumberWithDecimal4: {filter: text => decimal(text, 4), format: formatUnitPrice},
} satisfies Record<RuleName, Rule>
