/*
 * Renders the form items for brand, tax rate and lowest and highest unit price, which the goods
 * filter and the template popup each place inside a form of their own. The item names are the keys
 * of Conditions, so a form's values can be handed on as they are.
 */
import {TamoForm, TamoInput, TamoSelector} from '@tamo/tamo'
import {optionsOf} from '../storeOptions'

/**
 * Prices stay text as typed. A tax rate of 0 is a real choice, so compare it with undefined
 * instead of testing its truth.
 */
export type Conditions = {brand?: string; tax_rate?: number; min_price?: string; max_price?: string}

const brands = optionsOf('青谷', '青岭', '云源', '云记', '金坊', '山谷', '禾记', '丰源')
const taxRates = [0, 9, 13].map(value => ({label: `${value}%`, value}))

// The badge would count an empty text.
const unlessEmpty = (text: string) => text || undefined

/** The fields of the samples' filters and templates. */
export const GoodsConditions = () => (
  <>
    <TamoForm.Item name="brand" label="品牌">
      <TamoSelector option={brands} />
    </TamoForm.Item>
    <TamoForm.Item name="tax_rate" label="税率">
      <TamoSelector option={taxRates} />
    </TamoForm.Item>
    <TamoForm.Item name="min_price" label="最低单价（元）" normalize={unlessEmpty}>
      <TamoInput placeholder="不低于" inputMode="decimal" />
    </TamoForm.Item>
    <TamoForm.Item name="max_price" label="最高单价（元）" normalize={unlessEmpty} divider={false}>
      <TamoInput placeholder="不高于" inputMode="decimal" />
    </TamoForm.Item>
  </>
)
