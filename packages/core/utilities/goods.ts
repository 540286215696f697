import {safeMath} from '@tamo/core/numbers'
import type {GivenRecord} from '@tamo/theme/entries'

type Goods = Readonly<GivenRecord>

/** Whether goods are found under a keyword. */
export const isShow = (goods: Goods | null | undefined, keyword: string) =>
  ['item_name', 'item_bar_code', 'item_code'].some(field => {
    const text = goods?.[field]
    return text !== undefined && text !== null && String(text).includes(keyword)
  })

const UNITS = ['sale_unit', 'dev_unit', 'pur_unit', 'batch_unit', 'unit', 'stock_unit']

/** The units that goods are traded in, each once. */
export const removeSameUnit = (goods?: Goods | null) => [
  ...new Set(UNITS.map(field => goods?.[field]).filter(unit => unit) as string[]),
]

export type CartTotals = {num: number; money: number}

/** Sums a cart. An override, kept under a line's `uId` or its place, takes the place of the whole line. */
export function reduceTotal(
  lines?: readonly Goods[] | null,
  given: Readonly<Record<string | number, Goods | null | undefined>> | readonly (Goods | null | undefined)[] = {},
  [numKey, moneyKey]: readonly [num: string, money: string] = ['quantity', 'money'],
): CartTotals {
  const overrides = given as Record<string | number, Goods | null | undefined>
  const totals = {num: 0, money: 0}
  if (!Array.isArray(lines)) return totals
  lines.forEach((line: Goods, place) => {
    const override = overrides[line.uId || place]
    if (override?._delete || line._delete) return
    const source = override ?? line
    totals.num = safeMath.add(totals.num, source[numKey])
    totals.money = safeMath.add(totals.money, source[moneyKey])
  })
  return totals
}
