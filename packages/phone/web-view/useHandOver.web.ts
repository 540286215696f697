import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react'
import {onNetworkReturn} from '../network/onNetworkReturn'
import type {Injection} from './types'

const GIVE_UP = 30_000

/** What the pages' servers keep for one frame. Each server hears the calls in their order. */
function openDeposit(origins: string[]) {
  const name = `web-view-${crypto.randomUUID()}`
  const last = new Map(origins.map(origin => [origin, Promise.resolve(true)]))
  // A beacon also leaves a page that is being closed.
  const forgetAt = (origin: string) => navigator.sendBeacon(`${origin}/web-view/${name}`)
  const forgetNow = () => origins.forEach(forgetAt)
  addEventListener('pagehide', forgetNow)

  const send = (origin: string, script: string) =>
    fetch(`${origin}/web-view/${name}`, {
      method: 'POST',
      body: JSON.stringify({script}),
      signal: AbortSignal.timeout(GIVE_UP),
    })
      .then(async reply => reply.ok && (await reply.json()).code === 0)
      .catch(() => false)

  return {
    name,
    hand(script: string) {
      for (const [origin, earlier] of last)
        last.set(
          origin,
          earlier.then(() => send(origin, script)),
        )
    },
    arrivedAt: async (origin: string) => (await last.get(origin)) ?? true,
    forget() {
      removeEventListener('pagehide', forgetNow)
      for (const [origin, earlier] of last) earlier.then(() => forgetAt(origin))
    },
  }
}

/**
 * The app can't put a script into a page of another origin, so the page's server does (backend/pageServer.ts). Gives
 * the name under which it keeps the script for the frame, once the server of `origin` has it.
 */
export function useHandOver(origin: string, injection: Injection | undefined, onError: () => void) {
  const [name, setName] = useState<string>()
  const deposit = useRef<ReturnType<typeof openDeposit>>(undefined)
  const handed = useRef<string>(undefined)
  const origins = injection?.origins.join(' ')
  const script = injection?.before
  const fail = useEffectEvent(onError)
  const hand = useEffectEvent(() => {
    handed.current = script
    if (script) deposit.current?.hand(script)
  })

  // Under way while the screen is being drawn.
  useLayoutEffect(() => {
    if (origins === undefined) return
    const opened = openDeposit(origins.split(' ').filter(Boolean))
    deposit.current = opened
    hand()
    opened.arrivedAt(origin).then(arrived => {
      if (deposit.current !== opened) return
      if (arrived) setName(opened.name)
      else fail()
    })
    const stop = onNetworkReturn(hand)
    return () => {
      stop()
      deposit.current = undefined
      opened.forget()
    }
  }, [origin, origins])

  useEffect(() => {
    if (script !== handed.current) hand()
  }, [script])

  return name
}
