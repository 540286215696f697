import {cloneElement, type Key, type ReactElement, type ReactNode, useState} from 'react'
import type {TextProps} from 'react-native'
import {isBlank, isLasting, isText, isWord, partsIn} from './parts'

export type CoveredProps = {
  /** What words are drawn in. */
  text: ReactElement<TextProps>
  children: ReactNode
}

export const inText = (text: CoveredProps['text'], words: ReactNode, key?: Key) => cloneElement(text, {key}, words)

/** Is there a word before or after this `Text`, or after others like it? */
const isAmongWords = (parts: ReactNode[], place: number) =>
  [-1, 1].some(step => {
    let at = place + step
    while (isText(parts[at]) || isBlank(parts[at])) at += step
    return isWord(parts[at])
  })

/** Each run of words is one text, and everything else stays in its place. */
export function Runs({text, children}: CoveredProps) {
  const [inRun] = useState(() => new Map<Key | null, boolean>())
  const parts = partsIn(children)
  const drawn: ReactNode[] = []
  let run: ReactNode[] = []
  const endRun = () => {
    // A blank between two elements is drawn nowhere.
    if (!run.every(isBlank)) drawn.push(inText(text, run, `run ${run.find(isLasting)?.key ?? drawn.length}`))
    run = []
  }
  parts.forEach((part, place) => {
    if (isText(part) && !(isLasting(part) && inRun.has(part.key))) inRun.set(part.key, isAmongWords(parts, place))
    if (isWord(part) || (isText(part) && inRun.get(part.key))) run.push(part)
    else {
      endRun()
      drawn.push(part)
    }
  })
  endRun()
  return drawn
}
