import {FieldName} from '@tamo/tamo/field-name'
import {colors} from '@tamo/theme/constants'
import {use} from 'react'
import {
  type StyleProp,
  Switch as SystemSwitch,
  type SwitchProps as SystemSwitchProps,
  type ViewStyle,
} from 'react-native'

type SwitchProps = Omit<SystemSwitchProps, 'style' | 'thumbColor'> & {styles?: StyleProp<ViewStyle>}

const appColors = {false: colors.bgf4, true: colors.pieNine}

/** The phone's switch in the app's colours. */
export function Switch({value, disabled, trackColor = appColors, styles, ...props}: SwitchProps) {
  // To the phone's own, the 1 of a service is neither on nor disabled.
  const state = {value: Boolean(value), disabled: disabled == null ? disabled : Boolean(disabled)}
  const name = use(FieldName)
  return (
    <SystemSwitch
      accessibilityLabel={name}
      {...props}
      {...state}
      trackColor={trackColor}
      thumbColor="#FFF"
      style={[{width: 80}, styles]}
    />
  )
}
