/*
 * Sets plain words in semibold text of the given style.
 */
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import {coverWords, TamoText} from '../text'

/** An element stays as it is. */
export function Heading({style, children}: {style: StyleProp<TextStyle>; children: ReactNode}) {
  // An empty string gives no text element either, so its margin takes no room.
  if (!children) return null
  return coverWords(children, <TamoText font_size_6 semiBold style={style} />)
}
