import {useEffect, useEffectEvent, useState} from 'react'

const GIVE_UP = 30_000

/** The type of what is at the address; none where nothing is. */
async function typeAt(url: string, signal: AbortSignal) {
  // Only the head, so that a link which opens once is not used up.
  const head = {signal, method: 'HEAD'}
  // A host that keeps its replies from other pages shows only that it answers.
  const reply = await fetch(url, head).catch(() => fetch(url, {...head, mode: 'no-cors'}))
  // Some refuse the head of a page that they have.
  if (reply.type === 'opaque') return ''
  const {ok, headers} = reply.ok ? reply : await fetch(url, {signal})
  return ok ? (headers.get('content-type') ?? '') : undefined
}

/** A frame tells of no failure and knows nothing of the phone's network, so the page is asked for beforehand. */
export function useReached(url: string | undefined, onError: () => void) {
  const [reached, setReached] = useState<{url: string; type: string}>()
  const fail = useEffectEvent(onError)

  useEffect(() => {
    if (!url) return
    const left = new AbortController()
    typeAt(url, AbortSignal.any([left.signal, AbortSignal.timeout(GIVE_UP)]))
      .catch(() => undefined)
      .then(type => {
        if (left.signal.aborted) return
        if (type !== undefined) setReached({url, type})
        else fail()
      })
    return () => left.abort()
  }, [url])

  return {
    reached: reached?.url === url,
    // A browser downloads these, and its frame never tells of a load.
    isDocument: /msword|officedocument|ms-excel|ms-powerpoint|rtf|zip|octet-stream/.test(reached?.type ?? ''),
  }
}
