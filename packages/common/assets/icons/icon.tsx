import {colors} from '@tamo/theme/constants'
import {memo} from 'react'
import {StyleSheet} from 'react-native'
import {Path, Svg, type SvgProps} from 'react-native-svg'

export type IconColor = string | readonly string[] | null

export interface IconProps extends Omit<SvgProps, 'color' | 'width' | 'height' | 'viewBox' | 'children'> {
  /** Icons are square; `width` and `height` are taken and left unused. */
  size?: number
  /** One colour, or one for each slot of the drawing. */
  color?: IconColor
  width?: unknown
  height?: unknown
}

/** A path on the 1024 grid and its colour, which callers can replace when it has a slot. */
type Part = readonly [path: string, color: string, slot?: number]

export function getIconColor(color: IconColor | undefined, index: number, fallback: string): string {
  if (!color) return fallback
  if (typeof color === 'string') return color
  return color[index] || fallback
}

/** Makes the component of a drawing: one path in the text colour, or coloured parts from back to front. */
export function icon(drawing: string | readonly Part[]) {
  const parts: readonly Part[] = typeof drawing === 'string' ? [[drawing, colors.black, 0]] : drawing

  const Icon = memo(function Icon({size = 18, color, width, height, style, onPress, ...rest}: IconProps) {
    // On phones a style fades the drawing twice, and turns it out of sight from a list within a list.
    const {opacity, ...look} = StyleSheet.flatten(style) ?? {}
    const press: IconProps['onPress'] = event => {
      event.stopPropagation()
      onPress?.(event)
    }
    return (
      <Svg
        opacity={opacity as number}
        {...rest}
        style={look}
        onPress={onPress && press}
        width={size}
        height={size}
        viewBox="0 0 1024 1024"
      >
        {parts.map(([path, own, slot]) => (
          <Path key={path} d={path} fill={slot === undefined ? own : getIconColor(color, slot, own)} />
        ))}
      </Svg>
    )
  })
  return Object.assign(Icon, {isMovable: true})
}
