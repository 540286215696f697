import {safeMath} from '@tamo/core/numbers'

type Bounds = {min?: unknown; max?: unknown}

export const isNumber = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value)

export function within(value: number, {min, max}: Bounds) {
  const raised = isNumber(min) && value < min ? min : value
  return isNumber(max) && raised > max ? max : raised
}

/** Holds a number that is being typed to a limit that no further digit brings it back from. */
export const typedWithin = (value: number, {min, max}: Bounds) =>
  within(value, {min: value < 0 ? min : undefined, max: value > 0 ? max : undefined})

/** From an empty field the first step goes to the bound on its side, or else as far as the other bound allows. */
export function stepDown(value: unknown, {min, max}: Bounds) {
  if (!isNumber(value)) return isNumber(min) ? min : within(0, {max})
  return within(safeMath.add(value, -1), {min})
}

export function stepUp(value: unknown, {min, max}: Bounds) {
  if (!isNumber(value)) return isNumber(max) ? max : within(1, {min})
  return within(safeMath.add(value, 1), {max})
}
