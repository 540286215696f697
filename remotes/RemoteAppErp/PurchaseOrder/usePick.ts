import {useEffect, useEffectEvent} from 'react'

const isRecord = (value: unknown) => value instanceof Object && !Array.isArray(value)

export const areRecords = (value: unknown) => Array.isArray(value) && value.every(isRecord)

/**
 * Takes what a selection screen hands back. It stays among the parameters of this screen, beside the results of others;
 * a new pick is a new record, even of the same row. A notice may have brought anything else.
 */
export function usePick<Picked>(picked: Picked | undefined, take: (picked: Picked) => void, isPick = isRecord) {
  const taken = useEffectEvent(take)
  useEffect(() => {
    if (picked && isPick(picked)) taken(picked)
  }, [picked, isPick])
}
