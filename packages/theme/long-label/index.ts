import {Children, type ReactNode} from 'react'
import type {DimensionValue, ViewStyle} from 'react-native'

/** Up to this many letters a label stays whole, however little room its row has. */
const short = 6

/** For a button: with a long label it gives way to its neighbours in a row, but keeps its height in a column. */
export function givingWay(label: ReactNode, height?: DimensionValue): ViewStyle | undefined {
  const text = Children.toArray(label).filter(part => typeof part !== 'object')
  return text.join('').length > short ? {flexShrink: 1, minHeight: height} : undefined
}
