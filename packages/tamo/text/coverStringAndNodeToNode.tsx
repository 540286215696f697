import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {TamoText} from './TamoText'

/** Lets a slot take a text as well as an element; what is absent stays absent. */
export const coverStringAndNodeToNode = (content: ReactNode, style?: StyleProp<TextStyle>, numberOfLines?: number) =>
  typeof content === 'string' || typeof content === 'number' ? (
    <TamoText style={style} numberOfLines={numberOfLines}>
      {content}
    </TamoText>
  ) : (
    content
  )
