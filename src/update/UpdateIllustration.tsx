/*
 * Draws a phone with a downward arrow on its screen over a pale disc. The coordinates belong to a
 * view box of 96 by 96 that is scaled to the asked size: at 88, the arrow's stroke of 5 comes out
 * about 4.6 wide.
 */
import {useGradientId} from '@tamo/theme/gradient'
import {Circle, Defs, LinearGradient, Path, Rect, Stop, Svg} from 'react-native-svg'

/** A phone that receives something new. */
export function UpdateIllustration({size}: {size: number}) {
  // The body's fill finds the gradient by this id, so both places must use the same one.
  const id = useGradientId()
  // Later shapes cover earlier ones, so the order matters.
  return (
    <Svg width={size} height={size} viewBox="0 0 96 96">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#5C9BFF" />
          <Stop offset="1" stopColor="#1A6AFF" />
        </LinearGradient>
      </Defs>
      <Circle cx="48" cy="48" r="44" fill="#E8F1FF" />
      <Circle cx="14" cy="26" r="4" fill="#BADAFF" />
      <Circle cx="84" cy="70" r="5" fill="#BADAFF" />
      <Rect x="30" y="16" width="36" height="64" rx="8" fill={`url(#${id})`} />
      <Rect x="34" y="23" width="28" height="46" rx="3" fill="#fff" />
      <Circle cx="48" cy="74.5" r="2" fill="#fff" />
      <Path
        d="M48 33v22m-9-9 9 9 9-9"
        stroke="#1A6AFF"
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Svg>
  )
}
