import {afterInteractions} from '@tamo/phone/interactions'
import {useEffect, useState} from 'react'

/** False until the running interactions have finished; with each new `round` the waiting begins again. */
export function useAfterInteractions(round = 0) {
  const [waitedFor, setWaitedFor] = useState<number>()
  useEffect(() => afterInteractions(() => setWaitedFor(round)), [round])
  return waitedFor === round
}
