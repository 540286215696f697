import {colors} from '@tamo/theme/constants'
import {Path, Rect, Svg} from 'react-native-svg'

/** A written sheet on a blue tile. */
export const OrderPicture = () => (
  <Svg width={18} height={18} viewBox="0 0 18 18">
    <Rect width={18} height={18} rx={4.5} fill={colors.primary} />
    <Rect x={4.5} y={3.5} width={9} height={11} rx={1.5} fill="#fff" />
    <Path d="M6.8 6.5h4.4M6.8 9h4.4M6.8 11.5h2.4" stroke={colors.primary_reduce2} strokeLinecap="round" />
  </Svg>
)
