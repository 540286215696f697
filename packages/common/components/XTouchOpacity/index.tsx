import {TouchableOpacity, type TouchableOpacityProps} from 'react-native'

/** Fades under the finger, but only where a press does something. */
export function XTouchOpacity(props: TouchableOpacityProps) {
  const role = props.onPress || props.onLongPress ? 'button' : undefined
  return <TouchableOpacity accessibilityRole={role} activeOpacity={props.onPress ? 0.5 : 1} {...props} />
}
