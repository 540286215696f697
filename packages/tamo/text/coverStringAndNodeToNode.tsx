import {cloneElement, isValidElement, type Key, type ReactElement, type ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextProps, type TextStyle} from 'react-native'
import {isBlank, isFragment, isLasting, isText, isWord, partsIn} from './parts'
import {TamoText} from './TamoText'
import {useIsLine} from './useIsLine'

/** What words are drawn in. */
type Around = ReactElement<TextProps>

const inText = (text: Around, words: ReactNode, key?: Key) => cloneElement(text, {key}, words)

const isSeveral = (content: ReactNode) => Array.isArray(content) || isFragment(content)

/** For a slot that holds a text: `合计 <TamoPrice /> 元` is one line. An element, or nothing, comes back unchanged. */
export function coverStringAndNodeToNode(content: ReactNode, style?: StyleProp<TextStyle>, numberOfLines?: number) {
  const text = <TamoText style={style} numberOfLines={numberOfLines} />
  return isSeveral(content) ? <Line text={text}>{content}</Line> : coverWords(content, text)
}

function Line({text, children}: {text: Around; children: ReactNode}) {
  return useIsLine(children) ? inText(text, children) : coverWords(children, text)
}

const places = (style: StyleProp<TextStyle>) =>
  Object.keys(StyleSheet.flatten(style) ?? {}).some(name => !/^(color|font|textDecoration)/.test(name))

/** In a line that is cut short, a price would read as another one. In a text, a phone drops what places it. */
const isPriceApart = (part: ReactNode, {props}: Around) =>
  isValidElement<TextProps>(part) &&
  (part.type as {isPrice?: boolean}).isPrice === true &&
  (Boolean(props.numberOfLines) || places(part.props.style))

/**
 * For a slot that holds anything, such as a dialog or a row: neighbouring words, and the texts among them, are one text,
 * which looks like `text`. Everything else stays in its place.
 */
export function coverWords(content: ReactNode, text: Around = <TamoText />): ReactNode {
  if (!isSeveral(content)) return isWord(content) && content !== '' ? inText(text, content) : content
  const runs: ReactNode[][] = []
  let wasInRun = false
  for (const part of partsIn(content)) {
    const isInRun = isWord(part) || (isText(part) && !isLasting(part) && !isPriceApart(part, text))
    if (isInRun && wasInRun) runs.at(-1)?.push(part)
    else runs.push([part])
    wasInRun = isInRun
  }
  return runs.flatMap((run, place) => {
    // A blank between two elements is drawn nowhere.
    if (run.every(part => !isWord(part) || isBlank(part))) return run.filter(part => !isWord(part))
    // By the element before it: were they numbered, a phone would take a field out and put it back when others go.
    const before = runs[place - 1]?.[0] as ReactElement | undefined
    return inText(text, run, `after ${before?.key}`)
  })
}
