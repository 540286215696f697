import {IconNewChecked} from '@tamo/common/assets/icons'
import {memo} from 'react'
import {Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'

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

/** Round; for one choice of several. */
export const CheckBox = memo(function CheckBox({
  checked = false,
  disabled,
  onPress,
  containerStyle,
  size = 16,
  accessibilityLabel,
}: CheckBoxProps) {
  const box = {width: size, height: size}
  if (disabled) return <View style={[styles.disabled, box, containerStyle]} />
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      hitSlop={8}
    >
      {checked ? (
        <IconNewChecked size={size} style={containerStyle} />
      ) : (
        <View style={[styles.circle, box, {borderRadius: size / 2 || 8}, containerStyle]} />
      )}
    </Pressable>
  )
})

const styles = StyleSheet.create({
  disabled: {borderWidth: 1, borderColor: '#c9cdd4', borderRadius: 9, backgroundColor: '#F2F3F5'},
  circle: {borderWidth: 1, borderColor: '#c9cdd4'},
})
