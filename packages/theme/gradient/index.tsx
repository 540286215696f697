import {useId} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {Defs, LinearGradient, Rect, Stop, Svg} from 'react-native-svg'
import {type GivenList, placesIn} from '../entries'

type Point = {x: number; y: number}

export type GradientProps = ViewProps & {
  colors: GivenList<string>
  /** One for each colour: phones drop the alpha of a gradient's colours. */
  opacities?: readonly number[]
  /** Where each colour stands, from 0 to 1; evenly spread by default. */
  locations?: readonly number[]
  /** Shares of the width and height; from the top to the bottom by default. */
  start?: Point
  end?: Point
}

/**
 * A name of its own for the gradient of a drawing. In a browser drawings share their names, and one on a hidden page
 * would leave the others of its name without a colour.
 */
export const useGradientId = () => useId().replaceAll(/\W/g, '')

/** A view whose ground runs from colour to colour. */
export function Gradient({
  colors,
  opacities,
  locations,
  start = {x: 0, y: 0},
  end = {x: 0, y: 1},
  style,
  children,
  ...view
}: GradientProps) {
  const id = useGradientId()
  const places = placesIn(colors)
  return (
    <View {...view} style={[styles.box, style]}>
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={id} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
            {places.map((place, at) => (
              <Stop
                key={place}
                offset={locations?.[place] ?? at / Math.max(places.length - 1, 1)}
                stopColor={colors?.[place] ?? undefined}
                stopOpacity={opacities?.[place]}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({box: {overflow: 'hidden'}})
