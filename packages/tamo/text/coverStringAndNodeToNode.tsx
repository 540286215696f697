import {Children, type ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {TamoText} from './TamoText'

/** Lets a slot take a text as well as an element; what is absent stays absent. */
export const coverStringAndNodeToNode = (content: ReactNode, style?: StyleProp<TextStyle>, numberOfLines?: number) =>
  hasWords(content) ? (
    <TamoText style={style} numberOfLines={numberOfLines}>
      {content}
    </TamoText>
  ) : (
    content
  )

/** `已选({count})` arrives as a list, whose words a phone refuses to draw outside a text. */
export const hasWords = (content: ReactNode) =>
  (Array.isArray(content) ? Children.toArray(content) : [content]).some(
    part => typeof part === 'string' || typeof part === 'number',
  )
