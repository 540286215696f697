import {useInView, useIsInView} from '@tamo/theme/floating'
import {useCallback, useEffect, useRef} from 'react'
import {create} from 'zustand'

const useSaved = create(() => 0)

/**
 * For the end of every function that saves: all lists that are open ask anew for the rows that they have, in their
 * place. Those behind another screen do so when the person comes back.
 */
export const reloadLists = () => useSaved.setState(times => times + 1)

/**
 * Calls `reload` when something was saved since the first draw, as soon as the component's screen is in view. Lists do
 * so by themselves; a page that shows a `useLoad` gives its `again`. While `waits`, saves are only noted: one call makes
 * up for them. The answer notes a reload that was given up.
 */
export function useReloading(reload: () => void, waits = false) {
  const saved = useSaved()
  const inView = useInView()
  const isInView = useIsInView()
  const answered = useRef<number | undefined>(saved)
  useEffect(() => {
    if (waits || !inView || answered.current === saved) return
    // Who has saved mostly leaves right then, and the lists of that page need no answer.
    const timer = setTimeout(() => {
      if (!isInView()) return
      answered.current = saved
      reload()
    })
    return () => clearTimeout(timer)
  }, [waits, inView, isInView, saved, reload])
  return useCallback(() => {
    answered.current = undefined
  }, [])
}
