import {useEffect, useEffectEvent, useState} from 'react'
import {network} from '../network'
import type {WebViewProps} from './types'

/** What else is told of an end comes together with the full progress. */
const SILENCE = 1000

/**
 * Of some first loads only the progress tells that they have ended: an iPhone keeps to itself that it plays a film, or
 * that a page has broken off, and Android that it hands the address to its downloads.
 */
export function useSilentEnd({url, onPageChange, onLoad, onError}: WebViewProps) {
  const [state, setState] = useState<'loading' | 'complete' | 'told'>(url ? 'loading' : 'told')

  const end = useEffectEvent((connected: boolean) => {
    if (state !== 'complete') return
    setState('told')
    if (!connected) return onError?.()
    // It may not have the injection's scripts, and could answer nothing.
    onPageChange?.(false)
    onLoad?.()
  })
  useEffect(() => {
    if (state !== 'complete') return
    const timer = setTimeout(() => network.isConnected().then(end), SILENCE)
    return () => clearTimeout(timer)
  }, [state])

  return {
    follow: (progress: number) => setState(now => (now === 'told' ? now : progress < 1 ? 'loading' : 'complete')),
    /** The phone tells the end by itself. */
    told: () => setState('told'),
  }
}
