import {useEffect, useLayoutEffect, useRef} from 'react'
import {type FieldValues, get, type SetValueConfig, type UseControllerProps, type UseFormReturn} from 'react-hook-form'
import {isPrice, isRatio} from './entries'
import {ratioAmong} from './recalculation'
import type {Figure, OrderLineForm} from './types'

export type LineForm = Pick<UseFormReturn<FieldValues>, 'control' | 'getValues' | 'setValue' | 'watch'>

/** Typing replaces the form's ratio before any rule has seen the entry. This is the one from before. */
const standingRatios = new WeakMap<LineForm['control'], Figure>()

/** How many fields follow it: the last one that goes forgets it. */
const ratioFields = new WeakMap<LineForm['control'], number>()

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
  // A page may hand on a `getValues` of its own, new in each draw. What is typed meanwhile isn't standing yet.
  useEffect(() => {
    if (!standingRatios.has(control)) standingRatios.set(control, getValues('ratio'))
  })
  useEffect(() => {
    const {unsubscribe} = watch(({ratio}, {name, type}) => {
      // A keystroke has a type; a reset, which brings another line, has no name.
      if (!name || name === 'price') typedPrices[type ? 'add' : 'delete'](control)
      if (!type && (!name || (name === 'ratio' && isRatio(ratio)))) standingRatios.set(control, ratio)
    })
    return unsubscribe
  }, [control, watch])
  useEffect(() => {
    ratioFields.set(control, (ratioFields.get(control) ?? 0) + 1)
    return () => {
      const others = (ratioFields.get(control) ?? 0) - 1
      ratioFields.set(control, others)
      if (!others) standingRatios.delete(control)
    }
  }, [control])
}

/** That in which a figure such as "lines.1.price" stands: a row, or else the whole form. */
const recordOf = ({_formValues}: LineForm['control'], name: string) =>
  get(_formValues, name.split('.').slice(0, -1).join('.'), _formValues)

/**
 * The rule of a figure, unless the caller has given `others`. A sheet that closes takes its field away with the cursor in
 * it, and the form doesn't check it any more: so the rule also runs as the field goes, for what was typed since.
 */
export function useRule(
  {control, getValues, watch}: LineForm,
  name: string,
  rule: (entry: Figure) => boolean,
  others: UseControllerProps['rules'],
) {
  const typedIn = useRef<unknown>(undefined)
  function validate(entry: Figure) {
    typedIn.current = undefined
    return rule(entry)
  }
  const leave = useRef<() => void>(undefined)
  // Not set while drawing: where the page exchanges the form, the last entry counts in the one that it was typed into.
  useLayoutEffect(() => {
    leave.current = () => {
      // Another row may stand there now. A form with a resolver leaves all rules out.
      const isOwn = typedIn.current && typedIn.current === recordOf(control, name)
      if (isOwn && !others && !control._options.resolver) validate(getValues(name))
    }
  })
  useLayoutEffect(() => {
    const {unsubscribe} = watch((_, {name: changed, type}) => {
      // A keystroke has a type; a reset has no name.
      if (!changed || changed === name) typedIn.current = type && recordOf(control, name)
    })
    return unsubscribe
  }, [control, watch, name])
  useLayoutEffect(() => () => leave.current?.(), [control, name])
  return others ?? {validate}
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
