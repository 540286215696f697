import {type ReactNode, useState} from 'react'
import {hasWords, isLasting, partsIn} from './parts'

/**
 * Whether it is to be one text, as `合计 <TamoPrice /> 元` is. For as long as an element stays, so does the answer:
 * moved into a text or out of it, a field would lose what was typed.
 */
export function useIsLine(content: ReactNode) {
  const lasting = partsIn(content)
    .filter(isLasting)
    .map(({key}) => key)
  const [held, hold] = useState({lasting, isLine: hasWords(content)})
  const isLine = lasting.some(key => held.lasting.includes(key)) ? held.isLine : hasWords(content)
  if (lasting.join() !== held.lasting.join()) hold({lasting, isLine})
  return isLine
}
