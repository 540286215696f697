import type {ReactNode} from 'react'
import {Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native'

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

type CheckPressProps = Pick<CheckBoxProps, 'checked' | 'disabled' | 'onPress' | 'accessibilityLabel'> & {
  children: ReactNode
}

/** Takes the presses of a check box, whatever its shape. */
export const CheckPress = ({checked, ...props}: CheckPressProps) => (
  <Pressable role="checkbox" aria-checked={checked} {...props} />
)
