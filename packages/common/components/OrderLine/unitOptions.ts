/*
 * Turns the units of some goods into the options of a picker, where the name serves as label and
 * value alike.
 */
import type {Figure, GoodsUnits, UnitOption} from './types'

/** Each name once, with the ratio that it has first. */
export function unitOptions(item: GoodsUnits): UnitOption[] {
  const units: [name: string | null | undefined, ratio: Figure][] = [
    [item.unit, item.ratio],
    [item.basic_unit, 1],
    [item.delivery_unit, item.delivery_ratio],
    [item.purchase_unit, item.purchase_ratio],
    [item.stock_unit, item.stock_ratio],
    [item.wholesale_unit, item.wholesale_ratio],
  ]
  // When `unit` and `stock_unit` are both "箱", place 4 finds place 0 and drops out.
  return units.flatMap(([name, ratio], place) =>
    name && units.findIndex(([other]) => other === name) === place ? {name, ratio, label: name, value: name} : [],
  )
}
