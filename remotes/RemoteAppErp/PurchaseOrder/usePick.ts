import {useEffect, useEffectEvent} from 'react'

/**
 * Takes what a selection screen hands back. It stays among the parameters of this screen, beside the results of others;
 * a new pick is a new record, even of the same row.
 */
export function usePick<Picked>(picked: Picked | undefined, take: (picked: Picked) => void) {
  const taken = useEffectEvent(take)
  useEffect(() => {
    if (picked instanceof Object) taken(picked)
  }, [picked])
}
