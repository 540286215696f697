import {network} from '@tamo/phone/network'
import {useEffect, useState} from 'react'

type View = {attempt: number; state: 'loading' | 'shown' | 'failed'}

/** For a view that fetches its own content and has `attempt` as its key. `load` is for `PageBody`. */
export function useViewLoad(failure: string) {
  const [{attempt, state}, setView] = useState<View>({attempt: 0, state: 'loading'})
  const [online, setOnline] = useState(true)

  const again = async () => setView(now => ({attempt: now.attempt + 1, state: 'loading'}))
  // A view may still report after its failure, or after another has taken its place.
  const report = (state: View['state']) =>
    setView(now => (now.attempt === attempt && now.state !== 'failed' ? {attempt, state} : now))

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
    onLoad: () => report('shown'),
    onError: () => report('failed'),
  }
}
