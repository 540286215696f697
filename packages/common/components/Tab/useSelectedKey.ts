import {useFollow, useHeld} from '@tamo/tamo/held'

export type TabKey = string | number

/** Only a new `defaultKey` or other keys take the selection from the person; a new list of the same tabs doesn't. */
export function useSelectedKey(keys: TabKey[], defaultKey?: TabKey | null) {
  const [selected, select] = useHeld(defaultKey || keys.at(0))
  useFollow(JSON.stringify([defaultKey, keys]), () =>
    select(keys.find(key => key === defaultKey) ?? keys.find(key => key === selected) ?? (defaultKey || keys.at(0))),
  )
  return [selected, select] as const
}
