/*
 * Redraws its component by counting up, since an unchanged state would not.
 */
import {useReducer} from 'react'

export function useForceUpdate(): [forceUpdate: () => void] {
  const [, forceUpdate] = useReducer((count: number) => count + 1, 0)
  return [forceUpdate]
}
