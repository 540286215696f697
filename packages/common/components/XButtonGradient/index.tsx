/*
 * Draws a button whose ground is a gradient, with a touch area that fills it and a title of one
 * line. The given properties are split between the style and the gradient.
 */
import {type BoxStyleProps, splitBox} from '@tamo/common/styles/boxStyle'
import {fonts, fontWeights, gradients} from '@tamo/theme/constants'
import {Gradient, type GradientProps} from '@tamo/theme/gradient'
import {StyleSheet, Text} from 'react-native'
import {XTouchOpacity} from '../XTouchOpacity'

type XButtonGradientProps = Partial<GradientProps> &
  Omit<BoxStyleProps, keyof GradientProps> & {title?: string; onPress?: () => void}

export function XButtonGradient({title = '按钮', colors, onPress, style, ...given}: XButtonGradientProps) {
  const [box, ground] = splitBox(given)
  // Later styles win: the default 100 by 35, then the split-off box entries, then `style`. Null
  // colours fall back to the primary gradient.
  return (
    <Gradient {...ground} colors={colors ?? gradients.primary} style={[styles.button, box, style]}>
      <XTouchOpacity style={styles.touch} onPress={onPress}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
      </XTouchOpacity>
    </Gradient>
  )
}

const styles = StyleSheet.create({
  button: {width: 100, height: 35, borderRadius: 100},
  touch: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4},
  title: {color: '#fff', fontSize: fonts.size15, fontWeight: fontWeights.medium},
})
