import {type Ref, useLayoutEffect, useRef} from 'react'
import type {TextStyle, View} from 'react-native'

/** That of the content. Where no list around it can give way, a long text scrolls in the room that is left. */
export function useLeastHeight({minHeight: least}: TextStyle = {}, multiline = false) {
  const ref = useRef<HTMLElement>(null)

  useLayoutEffect(() => {
    const frame = ref.current
    const column = frame?.parentElement
    const area = frame?.querySelector('textarea')
    if (!multiline || typeof least !== 'number' || !column || !area) return
    const fit = () => {
      const {scrollTop} = area
      frame.style.minHeight = 'auto'
      const missing = column.scrollHeight - column.clientHeight
      const beside = Array.from(frame.children, part => (part === area ? least : part.clientHeight))
      if (missing > 0) frame.style.minHeight = `${Math.max(frame.clientHeight - missing, ...beside)}px`
      area.scrollTop = scrollTop
    }
    fit()
    const sizes = new ResizeObserver(fit)
    sizes.observe(column)
    return () => sizes.disconnect()
  })

  return {minHeight: 'auto' as const, ref: ref as unknown as Ref<View>}
}
