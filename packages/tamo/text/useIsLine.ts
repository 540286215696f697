import {type ReactNode, useState} from 'react'
import {hasWords, isLasting, partsIn} from './parts'

/**
 * Whether it is to be one text, as `合计 <TamoPrice /> 元` is. For as long as an element stays, so does the answer:
 * moved into a text or out of it, a field would lose what was typed.
 */
export function useIsLine(content: ReactNode) {
  const lasting = partsIn(content).filter(isLasting)
  const [held, hold] = useState({lasting, isLine: hasWords(content)})
  const stays = lasting.map(({key, type}) => held.lasting.some(before => before.key === key && before.type === type))
  const isLine = stays.includes(true) ? held.isLine : hasWords(content)
  if (stays.includes(false) || lasting.length !== held.lasting.length) hold({lasting, isLine})
  return isLine
}
