import {useEffect, useEffectEvent, useState} from 'react'

const GIVE_UP = 30_000

async function isThere(url: string, signal: AbortSignal) {
  // Only the head, so that a link which opens once is not used up.
  const head = {signal, method: 'HEAD'}
  // A host that keeps its replies from other pages shows only that it answers.
  const reply = await fetch(url, head).catch(() => fetch(url, {...head, mode: 'no-cors'}))
  // Some refuse the head of a page that they have.
  return reply.ok || reply.type === 'opaque' || (await fetch(url, {signal})).ok
}

/** A frame tells of no failure and knows nothing of the phone's network, so the page is asked for beforehand. */
export function useReached(url: string | undefined, onError: () => void) {
  const [reached, setReached] = useState<string>()
  const fail = useEffectEvent(onError)

  useEffect(() => {
    if (!url) return
    const left = new AbortController()
    isThere(url, AbortSignal.any([left.signal, AbortSignal.timeout(GIVE_UP)]))
      .catch(() => false)
      .then(there => {
        if (left.signal.aborted) return
        if (there) setReached(url)
        else fail()
      })
    return () => left.abort()
  }, [url])

  return reached === url
}
