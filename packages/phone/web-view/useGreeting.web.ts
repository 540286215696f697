import {type RefObject, useEffect, useEffectEvent, useRef} from 'react'
import type {WebViewProps} from './types'

const GIVE_UP = 30_000
// The frame's "load" can overtake a message that its page sent before.
const LATE_GREETING = 500

type Options = Pick<WebViewProps, 'injection' | 'onPageChange' | 'onLoad'> & {
  frame: RefObject<HTMLIFrameElement | null>
  /** The page that the app opens is one that greets. */
  expected: boolean
  onError(): void
}

/**
 * A frame reports "load" for any address and doesn't tell where it is. The script that the pages' server inserts does:
 * its page says "hello", "loaded" and "bye".
 */
export function useGreeting({frame, expected, injection, onPageChange, onLoad, onError}: Options) {
  const shown = useRef<{page: unknown; origin: string}>(undefined)
  const deadline = useRef<ReturnType<typeof setTimeout>>(undefined)
  const doubt = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latest = useRef({onPageChange, onLoad, onError})
  latest.current = {onPageChange, onLoad, onError}

  function awaitGreeting(time?: number) {
    clearTimeout(deadline.current)
    deadline.current = time ? setTimeout(() => latest.current.onError(), time) : undefined
  }
  const send = (data: unknown) => shown.current && frame.current?.contentWindow?.postMessage(data, shown.current.origin)

  /** A "bye" can come after the next page's "load", or never: `document.open` drops the listener that says it. */
  function askWhoIsThere() {
    send({ask: true})
    clearTimeout(doubt.current)
    doubt.current = setTimeout(() => {
      latest.current.onPageChange?.(false)
      latest.current.onLoad?.()
    }, LATE_GREETING)
  }

  const hear = useEffectEvent(({source, origin, data}: MessageEvent) => {
    if (!injection?.origins.includes(origin) || !data?.page) return
    if (data.says === 'hello' && source === frame.current?.contentWindow) {
      shown.current = {page: data.page, origin}
      awaitGreeting()
      clearTimeout(doubt.current)
      return onPageChange?.(true)
    }
    // By its number: a page that has gone is no longer the `source` of its last words.
    if (data.page !== shown.current?.page) return
    if (data.says === 'loaded') {
      send({run: injection.after})
      onLoad?.()
    } else {
      shown.current = undefined
      onPageChange?.(false)
    }
  })

  const begin = useEffectEvent(() => expected && awaitGreeting(GIVE_UP))
  useEffect(() => {
    begin()
    addEventListener('message', hear)
    return () => {
      removeEventListener('message', hear)
      clearTimeout(deadline.current)
      clearTimeout(doubt.current)
    }
  }, [])

  return {
    send,
    /** Whether a page that has greeted was there to be reloaded. */
    reload() {
      if (shown.current || expected) awaitGreeting(GIVE_UP)
      send({run: 'location.reload()'})
      return Boolean(shown.current)
    },
    frameLoaded() {
      if (deadline.current) awaitGreeting(LATE_GREETING)
      else if (shown.current) askWhoIsThere()
      else onLoad?.()
    },
  }
}
