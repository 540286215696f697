import {useEffect} from 'react'
import type {FieldValues, SetValueConfig, UseFormReturn} from 'react-hook-form'
import {isPrice, isRatio} from './entries'
import {ratioAmong} from './recalculation'
import type {Figure, OrderLineForm} from './types'

export type LineForm = Pick<UseFormReturn<FieldValues>, 'control' | 'getValues' | 'setValue' | 'watch'>

/** Typing replaces the form's ratio before any rule has seen the entry. This is the one from before. */
const standingRatios = new WeakMap<LineForm['control'], Figure>()

/** Where the price was typed, and its own rule has yet to see it. */
const typedPrices = new WeakSet<LineForm['control']>()

export const priceIsSeen = ({control}: LineForm) => typedPrices.delete(control)

/** With the same ratio as before, such as when the form is sent. */
export function typedPrice({control, getValues}: LineForm, ratio: Figure): Figure {
  if (!typedPrices.has(control) || Number(ratio) !== Number(ratioAmong(standingRatios.get(control)))) return undefined
  const price = getValues('price')
  return isPrice(price) ? Number(price) : price
}

export function useStandingRatio({control, getValues, watch}: LineForm) {
  useEffect(() => {
    standingRatios.set(control, getValues('ratio'))
    const {unsubscribe} = watch(({ratio}, {name, type}) => {
      // A keystroke has a type; a reset, which brings another line, has no name.
      if (!name || name === 'price') typedPrices[type ? 'add' : 'delete'](control)
      if (!type && (!name || (name === 'ratio' && isRatio(ratio)))) standingRatios.set(control, ratio)
    })
    return () => {
      unsubscribe()
      standingRatios.delete(control)
    }
  }, [control, getValues, watch])
}

/** With the last valid ratio. */
export function lineOf({control, getValues}: LineForm): OrderLineForm {
  const line = getValues()
  return {...line, ratio: ratioAmong(line.ratio, standingRatios.get(control))}
}

export const lineBeforeRatio = ({control, getValues}: LineForm): OrderLineForm => ({
  ...getValues(),
  ratio: standingRatios.get(control),
})

/** Without validating, so that no figure sets off the rule of another field. */
export function write(
  {setValue}: LineForm,
  values: OrderLineForm,
  {written, ...config}: SetValueConfig & {written?: (name: string) => void} = {},
) {
  for (const [name, value] of Object.entries(values)) {
    setValue(name, value, config)
    written?.(name)
  }
}
