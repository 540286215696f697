/*
 * Paints the bar under the chosen login tab with a blue gradient.
 */
import {Gradient} from '@tamo/theme/gradient'
import {loginStyles} from './loginStyles'

export const IndicatorColours = () => (
  <Gradient colors={['#1A6AFF', '#38A3FF']} end={{x: 1, y: 0}} style={loginStyles.indicator} />
)
