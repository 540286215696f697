import {type SetStateAction, useCallback, useLayoutEffect, useReducer, useRef, useState} from 'react'

/**
 * The state for what `useFollow` sets. `useState` would keep an equal value that a press has set, and lay it over the
 * next one that is followed.
 */
export const useHeld = <Value>(initial: Value) =>
  useReducer((held: Value, next: SetStateAction<Value>) => (next instanceof Function ? next(held) : next), initial)

/** Lets a control's own state follow a property: `follow` runs in the draw in which it has changed, not in the first. */
export function useFollow(watched: unknown, follow: () => void) {
  const [seen, setSeen] = useState({watched})
  if (Object.is(seen.watched, watched)) return
  setSeen({watched})
  follow()
}

/**
 * Calls the handler of the last draw. React's `useEffectEvent` keeps that of the first one in a control that an
 * application has put into `memo`.
 */
export function useLatest<Args extends unknown[], Result>(handler?: (...args: Args) => Result) {
  const latest = useRef(handler)
  latest.current = handler
  return useCallback((...args: Args) => latest.current?.(...args), [])
}

/** What is set holds until another value is given. */
export function useMirror<Value>(given: Value) {
  const [held, setHeld] = useHeld(given)
  useFollow(given, () => setHeld(given))
  return [held, setHeld] as const
}

/**
 * What a field holds: what is drawn, or was typed since. A phone hands waiting keys over all at once, and the leaving of
 * the field with them, before React draws any. Each key has the field drawn anew, so that one the owner refuses is gone.
 */
export function useTyped<Value>(drawn: Value) {
  const latest = useRef(drawn)
  const [, draw] = useReducer((keys: number) => keys + 1, 0)
  useLayoutEffect(() => {
    latest.current = drawn
  })
  const type = (value: Value) => {
    latest.current = value
    draw()
  }
  return [latest, type] as const
}

/**
 * The same for what is pressed: each press goes on from where the one before has led, and `change` gets the value that it
 * comes to at once.
 */
export function useSteps<Value>(drawn: Value, change: (next: Value) => void) {
  const [latest, note] = useTyped(drawn)
  const step = (next: SetStateAction<Value>) => {
    const value = next instanceof Function ? next(latest.current) : next
    note(value)
    change(value)
  }
  return [latest, step] as const
}

export type ValueProps<Value> = {
  /** While given, it alone decides what is shown. */
  value?: Value | null
  defaultValue?: Value | null
  onChange?: (value: Value) => void
}

/** The owner's value, or the control's own while the owner gives none. */
export function useGivenOrOwn<Value>({value, defaultValue, onChange}: ValueProps<Value>) {
  const [own, setOwn] = useHeld(defaultValue)
  // A form that is reset hands back nothing.
  useFollow(value, () => setOwn(defaultValue))
  const shown = value ?? own
  const [, change] = useSteps(shown, next => {
    setOwn(next)
    onChange?.(next as Value)
  })
  return [shown, change] as const
}
