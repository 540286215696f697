import {useGradientId} from '@tamo/theme/gradient'
import type {ReactNode} from 'react'
import {Defs, Ellipse, LinearGradient, Stop, Svg} from 'react-native-svg'

/** What the drawings of pages without content share: the size, the shadow on the ground and the fill of the front. */
export function PageDrawing({children}: {children: (front: string) => ReactNode}) {
  const id = useGradientId()
  return (
    <Svg width="100%" height="100%" viewBox="0 0 146 98">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#E9F1FF" />
          <Stop offset="1" stopColor="#CFE0FF" />
        </LinearGradient>
      </Defs>
      <Ellipse cx="73" cy="90" rx="60" ry="7" fill="#E6ECF5" />
      {children(`url(#${id})`)}
    </Svg>
  )
}
