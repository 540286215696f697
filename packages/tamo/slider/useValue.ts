import {useState} from 'react'

export type Pair = [low: number, high: number]

type Given = number | readonly number[] | null

function coverageNumberToArray(value: Given | undefined, max: number, range: boolean): Pair | undefined {
  if (!range) return typeof value === 'number' ? [value, max] : undefined
  return Array.isArray(value) ? [value[0], value[1]] : undefined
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
  const [pair, setPair] = useState(() => coverageNumberToArray(value ?? defaultValue, max, range))
  const content = JSON.stringify(value ?? undefined)
  const [followed, setFollowed] = useState(content)
  if (content !== followed) {
    setFollowed(content)
    if (content) setPair(coverageNumberToArray(value, max, range))
  }
  return [pair, setPair] as const
}
