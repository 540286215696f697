import {isValidElement, type ReactNode, useEffect, useRef} from 'react'
import {AccessibilityInfo} from 'react-native'

/** In ms. The faults of a form come one after the other. */
const MOMENT = 100

const waiting = new Set<string>()

const wordsIn = (content: ReactNode): string => {
  if (Array.isArray(content)) return content.map(wordsIn).join('')
  if (isValidElement<{children?: ReactNode}>(content)) return wordsIn(content.props.children)
  return ['string', 'number'].includes(typeof content) ? String(content) : ''
}

function tell() {
  // An iPhone is still naming the button that was pressed.
  AccessibilityInfo.announceForAccessibilityWithOptions([...waiting].join('，'), {queue: true})
  waiting.clear()
}

/**
 * Has a phone's screen reader tell what appears; browsers go by its role. What comes at once is told as one: an iPhone
 * would cut each text short for the next.
 */
export function announce(content: ReactNode) {
  const words = wordsIn(content).trim()
  if (!words) return
  if (!waiting.size) setTimeout(tell, MOMENT)
  waiting.add(words)
}

/** For a text of a page, such as a fault: it is told whenever it comes, and not with the page. */
export function useAnnounced(content: ReactNode) {
  const words = wordsIn(content)
  const known = useRef(words)
  useEffect(() => {
    if (words !== known.current) announce(words)
    known.current = words
  }, [words])
}
