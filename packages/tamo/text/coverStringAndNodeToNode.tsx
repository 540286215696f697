import {type FC, type ReactNode, useState} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {hasWords, isFragment, isWord, partsIn} from './parts'
import {type CoveredProps, inText, Runs} from './Runs'
import {TamoText} from './TamoText'

/** For a slot that holds a text: `合计 <TamoPrice /> 元` is one line. An element, or nothing, comes back unchanged. */
export const coverStringAndNodeToNode = (content: ReactNode, style?: StyleProp<TextStyle>, numberOfLines?: number) =>
  covered(Line, content, <TamoText style={style} numberOfLines={numberOfLines} />)

/** For a slot that holds anything, such as a dialog or a row: only its words go into a text, which looks like `text`. */
export const coverWords = (content: ReactNode, text = <TamoText />) => covered(Runs, content, text)

const covered = (Several: FC<CoveredProps>, content: ReactNode, text: CoveredProps['text']): ReactNode =>
  Array.isArray(content) || isFragment(content) ? (
    <Several text={text}>{content}</Several>
  ) : isWord(content) && content !== '' ? (
    inText(text, content)
  ) : (
    content
  )

/** What has words when its first element comes is one text and stays one: a field moved into it would begin anew. */
function Line(props: CoveredProps) {
  const onlyWords = partsIn(props.children).every(isWord)
  return <Held key={String(onlyWords)} {...props} />
}

function Held({text, children}: CoveredProps) {
  const [isLine] = useState(() => hasWords(children))
  return isLine ? inText(text, children) : <Runs text={text}>{children}</Runs>
}
