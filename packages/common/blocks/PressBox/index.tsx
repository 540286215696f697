import {Pressable, type PressableProps, View, type ViewProps} from 'react-native'

export type PressBoxProps = ViewProps & {onPress?: PressableProps['onPress']}

/** A view that takes presses, without a look of its own, only when there is something to do on a press. */
export function PressBox({onPress, ...view}: PressBoxProps) {
  return onPress ? <Pressable accessibilityRole="button" {...view} onPress={onPress} /> : <View {...view} />
}
