import {network} from '@tamo/phone/network'
import {useEffect, useState} from 'react'

/** For a view that fetches its own content and has `attempt` as its key. `load` is for `PageBody`. */
export function useViewLoad(failure: string) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  const [online, setOnline] = useState(true)
  const [attempt, setAttempt] = useState(0)

  const again = async () => {
    setState('loading')
    setAttempt(attempt + 1)
  }

  useEffect(() => network.listen(setOnline), [])
  const [wasOnline, setWasOnline] = useState(online)
  if (online !== wasOnline) {
    setWasOnline(online)
    // Also in the place of a load that began without network and has yet to fail.
    if (online && state !== 'shown') again()
  }

  return {
    attempt,
    load: {
      data: undefined,
      loading: state === 'loading',
      failed: state === 'failed' ? failure : undefined,
      offline: state === 'failed' && !online,
      again,
    },
    onLoad: () => setState(now => (now === 'failed' ? now : 'shown')),
    onError: () => setState('failed'),
  }
}
