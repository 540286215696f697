import type {Ref} from 'react'
import {Pressable, type PressableProps, type View} from 'react-native'

type CheckPressProps = PressableProps & {
  /** "mixed": a group of which only some are checked. */
  checked?: boolean | 'mixed'
  ref?: Ref<View>
}

/** Takes the presses of a check box, whatever its shape. */
export const CheckPress = ({checked, disabled, ...props}: CheckPressProps) => (
  <Pressable
    role="checkbox"
    aria-checked={checked === 'mixed' ? checked : Boolean(checked)}
    // Another value, such as the 0 of a service, ends the app on Android.
    disabled={Boolean(disabled)}
    {...props}
  />
)
