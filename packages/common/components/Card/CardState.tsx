/*
 * Draws a label on a gradient, the primary one unless the caller brings `colors`. The caller's
 * `style` comes after the shared one and so wins; a long label is cut to one line.
 */
import {gradients} from '@tamo/theme/constants'
import {Gradient, type GradientProps} from '@tamo/theme/gradient'
import {Text} from 'react-native'
import {commonStyles, cs} from '../../styles'

export type CardStateProps = Partial<GradientProps> & {label?: string | null}

/** A ribbon that hangs on the right edge of a card. */
export const CardState = ({label, colors, style, ...gradient}: CardStateProps) => (
  <Gradient {...gradient} colors={colors ?? gradients.primary} style={[commonStyles.LinearGradientStyle, style]}>
    <Text style={[commonStyles.linearGradient, cs.pl5, cs.pr5]} numberOfLines={1}>
      {label}
    </Text>
  </Gradient>
)
