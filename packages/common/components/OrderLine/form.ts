import {useEffect, useLayoutEffect, useRef} from 'react'
import {type FieldValues, get, type SetValueConfig, type UseControllerProps, type UseFormReturn} from 'react-hook-form'
import {isPrice, isRatio, textOf} from './entries'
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
  useEffect(() => () => void standingRatios.delete(control), [control])
}

/** The row in which a figure such as "lines.1.price" stands, and all rows. None where the line is the whole form. */
function rowsAround({_formValues}: LineForm['control'], name: string): {row?: unknown; rows: unknown[]} {
  const path = name.split('.')
  const rows = get(_formValues, path.slice(0, -2).join('.'))
  return Array.isArray(rows) ? {row: rows[Number(path.at(-2))], rows: [...rows]} : {rows: []}
}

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
  const unseen = useRef<ReturnType<typeof rowsAround> & {typed: Figure}>(undefined)
  function validate(entry: Figure) {
    unseen.current = undefined
    return rule(entry)
  }
  /** Not once another row stands there, though it may hold the same. One that the page has written anew is no other. */
  function isOwn(entry: Figure) {
    if (!unseen.current || textOf(entry) !== textOf(unseen.current.typed)) return false
    const {row, rows} = unseen.current
    const now = rowsAround(control, name)
    const isWrittenAnew = now.rows.length === rows.length && !rows.includes(now.row)
    return now.row === row || (isWrittenAnew && textOf(entry) !== '')
  }
  const leave = useRef<() => void>(undefined)
  // Not set while drawing: where the page exchanges the form, the last entry counts in the one that it was typed into.
  useLayoutEffect(() => {
    leave.current = () => {
      const entry = getValues(name)
      // A form with a resolver leaves all rules out.
      if (!others && !control._options.resolver && isOwn(entry)) validate(entry)
    }
  })
  useLayoutEffect(() => {
    const {unsubscribe} = watch((values, {name: changed, type}) => {
      // A keystroke has a type; a reset has no name.
      if (changed && changed !== name) return
      unseen.current = type && {typed: get(values, name), ...rowsAround(control, name)}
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
