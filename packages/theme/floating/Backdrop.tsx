import {whichPhone} from '@tamo/phone/device'
import {type ColorValue, Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'

type BackdropProps = {
  onPress?: PressableProps['onPress']
  color?: ColorValue
  style?: StyleProp<ViewStyle>
}

/** Lies behind a window or panel, over all the rest, and takes the presses that miss it. */
export const Backdrop = ({onPress, color = 'rgba(0, 0, 0, 0.5)', style}: BackdropProps) => (
  <Pressable
    onPress={onPress}
    {...(onPress ? closedByReader(onPress as () => void) : {accessible: false})}
    tabIndex={-1}
    testID="backdrop"
    style={[StyleSheet.absoluteFill, {backgroundColor: color}, style]}
  />
)

/** Without an action of its own, the phone touches the middle of what it has read out, where the panel lies. */
const closedByReader = (close: () => void): PressableProps => ({
  accessibilityLabel: '关闭',
  ...(whichPhone() === 'ios'
    ? {onAccessibilityTap: close}
    : {accessibilityActions: [{name: 'activate'}], onAccessibilityAction: close}),
})

/** What a sheet always leaves of the window's height, so that its backdrop can be pressed. */
export const freeBesideSheet = 128
