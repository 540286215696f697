/*
 * Draws a decorative strip 200 high: a vertical gradient with two faint white circles on it. It is
 * opaque down to 45% of its height, which is 90, and fades out from there to the bottom.
 */
import {colors} from '@tamo/theme/constants'
import {useGradientId} from '@tamo/theme/gradient'
import {StyleSheet} from 'react-native'
import {Circle, Defs, LinearGradient, Rect, Stop, Svg} from 'react-native-svg'

/** The app's blue behind the top of a page, fading into the ground. */
export function BodyPicture() {
  // The gradient and the `fill` that refers to it must carry the same id.
  const id = useGradientId()
  return (
    <Svg style={styles.picture} width="100%" height={200} viewBox="0 0 750 400" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.primary} />
          <Stop offset="0.45" stopColor={colors.primary_reduce} />
          <Stop offset="1" stopColor={colors.primary_reduce} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width="750" height="400" fill={`url(#${id})`} />
      <Circle cx="660" cy="40" r="170" fill="#fff" fillOpacity={0.07} />
      <Circle cx="560" cy="-20" r="110" fill="#fff" fillOpacity={0.06} />
    </Svg>
  )
}

/**
 * Taken out of the layout, so it doesn't push the page's content down.
 */
const styles = StyleSheet.create({picture: {position: 'absolute', top: 0, left: 0}})
