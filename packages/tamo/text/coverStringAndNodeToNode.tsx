import type {FC, ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {isFragment, isWord} from './parts'
import {type CoveredProps, inText, Runs} from './Runs'
import {TamoText} from './TamoText'
import {useIsLine} from './useIsLine'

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

function Line({text, children}: CoveredProps) {
  return useIsLine(children) ? inText(text, children) : <Runs text={text}>{children}</Runs>
}
