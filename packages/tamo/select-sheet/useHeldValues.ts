import {useMemo, useState} from 'react'
import {useFollow, useSteps} from '../held'

/** The ticks, confirmed or not. The owner's `value` replaces them whenever its content changes. */
export function useHeldValues<Value>(value: readonly Value[] | null | undefined) {
  const given: Value[] = Array.isArray(value) ? value : []
  const [held, draw] = useState(given)
  useFollow(JSON.stringify(given), () => draw(given))
  const [latest, setHeld] = useSteps(held, draw)
  const ticked = useMemo(() => new Set(held), [held])
  return {given, held, latest, ticked, setHeld}
}
