import {safeMath} from '@tamo/core/numbers'
import {isKey, reduceTotal} from '@tamo/core/utilities'
import {entriesIn, type Given, type GivenList, type GivenValue} from '@tamo/theme/entries'

type Key = number | string | null
type Amount = number | string | null

/** Picked goods; whatever else a line brings along travels with it. */
export type GoodsCartLine = {
  id?: Key
  item_id?: Key
  quantity?: Amount
  money?: Amount
  /** "COMPONENT": a part of the combination `make_bill_item_id`. */
  item_type?: string
  make_bill_item_id?: Key
  category_id?: Key
  item_category_id?: Key
  /** What is left of the stock; null: no limit. */
  stock_upper_limit?: number | null
  /** Stays in the cart and counts in no total. */
  _delete?: boolean
  [field: string]: GivenValue
}

export type GivenLine = Given<GoodsCartLine>

type Lines = readonly GoodsCartLine[]

export const linesIn = (list?: GivenList<GivenLine>) => entriesIn(list) as GoodsCartLine[]

/** What a line of the cart becomes when its goods are picked again. */
export type Merge = (held: GoodsCartLine, line: GoodsCartLine) => GoodsCartLine

/** Takes the named fields over, those too that the new line lacks. */
export const copying =
  (...fields: string[]): Merge =>
  (held, line) => ({...held, ...Object.fromEntries(fields.map(field => [field, line[field]]))})

const same = (key: unknown, other: unknown) => isKey(key) && key === other

export const emptyCart = () => ({addList: [] as GoodsCartLine[], total: 0, totalMoney: 0})

/** A cart of the caller's own lines, marked where they are counted in their units. */
export const linesOf = (list?: GivenList<GivenLine>, useUnit = false) =>
  useUnit ? linesIn(list).map(line => ({...line, useUnit})) : linesIn(list)

/** Takes lines in, one after the other. `places` tells where each of them went; the totals wait for the last one. */
export function takeIn(cart: Lines, lines: Lines, merge: Merge) {
  const addList = [...cart]
  const places = lines.map(line => {
    const place = addList.findIndex(
      ({id, item_id}) => same(id, line.id) || same(item_id, line.id) || same(item_id, line.item_id),
    )
    if (place < 0) return addList.push(line) - 1
    addList[place] = merge(addList[place], line)
    return place
  })
  const {num, money} = reduceTotal(addList)
  return {cart: {addList, total: num, totalMoney: money}, places}
}

/** How much the cart has of each combination that the lines are parts of. */
export function combinationQuantities(cart: Lines, lines: Lines): Record<string, number> {
  const parts = lines.filter(line => line.item_type === 'COMPONENT' && isKey(line.make_bill_item_id))
  const sums = new Map(parts.map(line => [line.make_bill_item_id, 0]))
  for (const {make_bill_item_id, quantity, _delete} of cart) {
    const sum = sums.get(make_bill_item_id)
    if (sum !== undefined && !_delete) sums.set(make_bill_item_id, safeMath.add(sum, quantity))
  }
  return Object.fromEntries(sums)
}

/** What was confirmed, by line; and by combination, whose parts are always confirmed together. */
export function confirmedQuantities(addList: Lines, places: number[], lines: Lines): Record<string, unknown> {
  const quantities: Record<string, unknown> = {}
  for (const [index, {quantity}] of lines.entries()) {
    const {id} = addList[places[index]]
    if (isKey(id)) quantities[id] = quantity
  }
  const combination = lines[0]?.make_bill_item_id
  if (isKey(combination)) quantities[combination] = reduceTotal(lines).num
  return quantities
}
