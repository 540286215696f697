import type {PressableProps, StyleProp, ViewStyle} from 'react-native'

export type CheckBoxProps = {
  checked?: boolean
  /** Looks the same whether checked or not, and takes no presses. */
  disabled?: boolean
  onPress?: PressableProps['onPress']
  containerStyle?: StyleProp<ViewStyle>
  size?: number
  /** What is chosen, when a screen reader can't tell by the text beside it. */
  accessibilityLabel?: string
}
