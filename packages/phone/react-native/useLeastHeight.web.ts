import {type Ref, useLayoutEffect, useRef} from 'react'
import type {TextStyle, View} from 'react-native'

// A list beside such a text gives way first; one that something else holds might not, so there the text stays whole.
const rule = document.createElement('style')
rule.textContent = `
  :has(> [data-remark='column']) > [data-scrolls] { flex-shrink: 100000 }
  :has(> :not([data-scrolls]) [data-scrolls]) > [data-remark] { min-height: auto !important }`
document.head.append(rule)

/** That of the content. A text that can scroll gives way as far as its own least height, but keeps what stands beside it. */
export function useLeastHeight({minHeight: least}: TextStyle = {}, multiline = false) {
  const ref = useRef<HTMLElement>(null)

  useLayoutEffect(() => {
    const frame = ref.current
    const around = frame?.parentElement
    if (!around || !multiline || typeof least !== 'number') return
    const parts = Array.from(frame.children, part => (part.tagName === 'TEXTAREA' ? least : part.clientHeight))
    frame.style.minHeight = `${Math.max(...parts)}px`
    frame.dataset.remark ??= getComputedStyle(around).flexDirection
  })

  return {frame: {minHeight: 'auto'}, ref: ref as unknown as Ref<View>}
}
