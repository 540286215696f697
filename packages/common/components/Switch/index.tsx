import {colors} from '@tamo/theme/constants'
import {
  type StyleProp,
  Switch as SystemSwitch,
  type SwitchProps as SystemSwitchProps,
  type ViewStyle,
} from 'react-native'

type SwitchProps = Omit<SystemSwitchProps, 'style' | 'thumbColor'> & {styles?: StyleProp<ViewStyle>}

const appColors = {false: colors.bgf4, true: colors.pieNine}

/** The phone's switch in the app's colours. */
export function Switch({trackColor = appColors, styles, ...props}: SwitchProps) {
  return <SystemSwitch {...props} trackColor={trackColor} thumbColor="#FFF" style={[{width: 80}, styles]} />
}
