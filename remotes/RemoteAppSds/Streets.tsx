/*
 * Draws a fixed street plan as the background of `MapView`. Later shapes cover earlier ones, so
 * the streets come last and lie over water, parks and blocks.
 */
import {StyleSheet} from 'react-native'
import Svg, {G, Path, Rect} from 'react-native-svg'

/**
 * Each is x, y, width and height in the 400 by 400 view box: the first reaches from 92 to 166
 * across and from 22 to 80 down. x and y together form the key, so no two blocks may share a
 * corner.
 */
const blocks = [
  [92, 22, 74, 58],
  [226, 116, 70, 66],
  [92, 116, 74, 66],
  [92, 224, 74, 50],
  [330, 224, 60, 70],
  [10, 116, 46, 66],
]

/** A drawn quarter in the place of a map service's tiles. */
export const Streets = () => (
  <Svg
    style={StyleSheet.absoluteFill}
    width="100%"
    height="100%"
    viewBox="0 0 400 400"
    preserveAspectRatio="xMidYMid slice"
  >
    <Rect width={400} height={400} fill="#F1F3F0" />
    <Path d="M0 330C80 300 150 380 250 350S360 330 400 350V400H0Z" fill="#BBDDFA" />
    <Rect x={222} y={14} width={80} height={70} rx={12} fill="#CBE9C8" />
    <Rect x={222} y={222} width={78} height={76} rx={12} fill="#CBE9C8" />
    {blocks.map(([x, y, width, height]) => (
      <Rect key={`${x} ${y}`} x={x} y={y} width={width} height={height} rx={4} fill="#E3E6EB" />
    ))}
    <G fill="none">
      <Path d="M72 0V320M315 0V338M0 98H400M0 290H200" stroke="#fff" strokeWidth={9} />
      <Path d="M196 0V400M0 203H400" stroke="#FFE2A3" strokeWidth={14} />
    </G>
  </Svg>
)
