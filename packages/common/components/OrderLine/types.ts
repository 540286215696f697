/** What a person typed is a text, what was worked out a number; a record of a service may lack it. */
export type Figure = number | string | null | undefined

type FigureName =
  | 'ratio'
  | 'price'
  | 'quantity'
  | 'money'
  | 'basic_price'
  | 'basic_quantity'
  | 'tax_rate'
  | 'tax_money'
  | `no_tax_${'price' | 'money' | 'basic_price'}`
  | `present_${'quantity' | 'ratio'}`
  | `approve_${'price' | 'quantity' | 'ratio' | 'money'}`
  | `purchase_${'price' | 'quantity'}`
  | `ship_${'price' | 'quantity' | 'money'}`
  | `basic_${'approve' | 'purchase' | 'ship'}_price`
  | `basic_${'present' | 'approve' | 'ship' | 'stock'}_quantity`
  | `${'batch' | 'order'}_ratio`
  | `${'' | 'actual_' | 'act_basic_'}stock_quantity`

/**
 * One line of an order. Its figures count in `unit`, which holds `ratio` basic units; those with "basic" in their
 * names count in basic units. `tax_rate` is a percentage. A screen may keep more in its form.
 */
export type OrderLineForm = {[Name in FigureName]?: Figure} & {
  [Name in 'unit' | 'present_unit' | 'batch_unit' | 'memo']?: string | null
}

type UnitUse = '' | 'delivery_' | 'purchase_' | 'stock_' | 'wholesale_'

/** The units in which goods are traded. */
export type GoodsUnits = {[Use in UnitUse | 'basic_' as `${Use}unit`]?: string | null} & {
  [Use in UnitUse as `${Use}ratio`]?: Figure
}

export type UnitOption = {name: string; ratio: Figure; label: string; value: string}
