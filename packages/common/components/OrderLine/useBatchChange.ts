import {type FieldValues, type UseFormReturn, useFormContext} from 'react-hook-form'
import {type LineForm, lineOf, write} from './form'
import {afterBatch} from './recalculation'
import type {Figure, OrderLineForm} from './types'

/** Applies a stock batch to the line. Given a `form` it is no hook, whatever its name, and may be called from a press. */
export function useBatchChange<Values extends FieldValues>(
  unit: OrderLineForm['unit'],
  ratio: Figure,
  basicPrice: Figure,
  basicStock: Figure,
  form?: UseFormReturn<Values>,
) {
  // biome-ignore lint/correctness/useHookAtTopLevel: a press gives the form, and then no hook is called.
  const target = (form ?? useFormContext()) as LineForm
  write(target, afterBatch(lineOf(target), {unit, ratio, basicPrice, basicStock}))
}
