import {type ReactElement, type ReactNode, useLayoutEffect, useRef} from 'react'
import {hasWords, isLasting, partsIn} from './parts'

/**
 * Whether it is to be one text, as `合计 <TamoPrice /> 元` is. For as long as an element stays, so does the answer:
 * moved into a text or out of it, a field would lose what was typed.
 */
export function useIsLine(content: ReactNode) {
  const drawn = useRef<{lasting: ReactElement[]; isLine: boolean}>(undefined)
  const lasting = partsIn(content).filter(isLasting)
  const stays = drawn.current?.lasting.some(before =>
    lasting.some(({key, type}) => key === before.key && type === before.type),
  )
  const isLine = stays ? Boolean(drawn.current?.isLine) : hasWords(content)
  useLayoutEffect(() => {
    drawn.current = {lasting, isLine}
  })
  return isLine
}
