import {useFollow, useHeld} from '../held'

export type Pair = [low: number, high: number]

type Given = number | readonly number[] | null

export const within = ([low, high]: readonly number[], min: number, max: number) =>
  [low, high].map(end => Math.max(min, Math.min(end, max))) as Pair

function coverageNumberToArray(value: Given | undefined, max: number, range: boolean): Pair | undefined {
  const [low, high] = range ? (Array.isArray(value) ? value : []) : [value, max]
  return Number.isFinite(low) && Number.isFinite(high) ? [low, high] : undefined
}

/** Follows the content of `value`, so an owner that hands back each change leaves the thumbs where they are. */
export function useValue({
  defaultValue,
  value,
  range,
  max,
}: {
  defaultValue?: Given
  value?: Given
  range: boolean
  max: number
}) {
  const given = coverageNumberToArray(value ?? defaultValue, max, range)
  const [pair, setPair] = useHeld(given)
  useFollow(JSON.stringify(value ?? undefined), () => setPair(given))
  return [pair, setPair] as const
}
