/*
 * Wraps a `TextInput` in a row with room for an icon on either side. Props that aren't about the
 * icons or styles go on to the `TextInput`, `ref` included, so the value and its events stay with
 * the caller.
 */
import {FieldName} from '@tamo/tamo/field-name'
import {coverWords} from '@tamo/tamo/text'
import {colors, fonts} from '@tamo/theme/constants'
import {type ReactNode, type Ref, use} from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'

/**
 * There is no plain `style`: the row takes `containerStyle` and the field `inputStyle`.
 */
export type InputProps = Omit<TextInputProps, 'style'> & {
  inputStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  leftIcon?: ReactNode
  leftIconContainerStyle?: StyleProp<ViewStyle>
  rightIcon?: ReactNode
  rightIconContainerStyle?: StyleProp<ViewStyle>
  ref?: Ref<TextInput>
}

export function Input({
  inputStyle,
  containerStyle,
  leftIcon,
  leftIconContainerStyle,
  rightIcon,
  rightIconContainerStyle,
  ...input
}: InputProps) {
  // The name comes from the surrounding context; an `accessibilityLabel` among the props is spread
  // after it and wins.
  const name = use(FieldName)
  return (
    <View style={[styles.container, containerStyle]}>
      {leftIcon ? <View style={[styles.icon, leftIconContainerStyle]}>{coverWords(leftIcon)}</View> : null}
      <TextInput
        placeholderTextColor={colors.placeholderGrey}
        accessibilityLabel={name}
        {...input}
        style={[styles.input, input.multiline && styles.lines, inputStyle]}
      />
      {rightIcon ? <View style={[styles.icon, rightIconContainerStyle]}>{coverWords(rightIcon)}</View> : null}
    </View>
  )
}

/**
 * In a field of the least height, 40, the padding of 10 above and below leaves 20 for a line of
 * size 14.
 */
const styles = StyleSheet.create({
  container: {width: '100%', flexDirection: 'row', alignItems: 'center'},
  icon: {height: 40, justifyContent: 'center', paddingHorizontal: 4},
  input: {flex: 1, minWidth: 0, minHeight: 40, padding: 0, color: colors.black, fontSize: fonts.size14},
  // The first line stands where a single one would.
  lines: {paddingVertical: 10, textAlignVertical: 'top'},
})
