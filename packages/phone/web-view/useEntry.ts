import {useRef, useState} from 'react'
import {whichPhone} from '../device'
import {entryTo} from './entry'
import {originOf} from './origins'
import type {WebViewProps} from './types'

/** What the web view tells of a page holds the page's address, in one of two places. */
export type PageEvent = {url?: string; nativeEvent?: {url: string}}

/**
 * Android runs the script that belongs before a page's own too late to rely on. There the view opens on a document that
 * prepares the page's storage.
 */
export function useEntry({url, injection, native}: WebViewProps) {
  // Kept for as long as the view lives, which would load a new one.
  const [entry] = useState(() => {
    if (whichPhone() !== 'android' || !url || !injection || native?.javaScriptEnabled === false) return
    // What else belongs to a request can't be sent by a document.
    const plain = Object.keys(native?.source ?? {}).every(name => name === 'uri')
    return plain ? entryTo(url, injection) : undefined
  })
  const entering = useRef(Boolean(entry))

  return {
    entry,
    /** Whether an event tells of that document. The phone may call it "about:blank", or by its text. */
    isOfEntry({url, nativeEvent}: PageEvent) {
      const address = url ?? nativeEvent?.url
      if (!entry) return false
      if (address === entry.baseUrl) return true
      if (originOf(address)) entering.current = false
      return entering.current
    },
  }
}
