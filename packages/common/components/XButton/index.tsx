import {type BoxStyleProps, splitView} from '@tamo/common/styles/boxStyle'
import {baseTheme} from '@tamo/theme/base'
import {colors, fonts} from '@tamo/theme/constants'
import {givingWay} from '@tamo/theme/long-label'
import {memo} from 'react'
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type ViewProps,
  type ViewStyle,
} from 'react-native'

type PressProps = Pick<PressableProps, 'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut'>

/** Style entries such as `width` or `flex` can be given as properties of their own. */
type XButtonProps = PressProps &
  Omit<BoxStyleProps, 'rounded'> &
  Omit<ViewProps, 'children'> & {
    title?: string
    /** The only way to disable the button: a plain `disabled` has no effect. */
    isDisabled?: boolean
    disabled?: boolean
    /** Takes the place of the whole default look. */
    buttonStyle?: StyleProp<ViewStyle>
    colorScheme?: keyof typeof baseTheme.colors
    size?: 'sm' | 'md'
    isRound?: boolean
    rounded?: boolean
  }

export const XButton = memo(function XButton({
  title,
  isDisabled = false,
  disabled: _disabled,
  buttonStyle,
  colorScheme,
  size = 'md',
  isRound = false,
  rounded = isRound,
  ...box
}: XButtonProps) {
  const [placement, press] = splitView(box)
  const ground = colorScheme && (baseTheme.colors[colorScheme] as Record<number, string>)[600]
  const look = buttonStyle ?? [styles.button, size === 'sm' && styles.small]
  return (
    <Pressable
      accessibilityRole="button"
      {...press}
      // Another value, such as the text of an error, ends the app on Android.
      disabled={Boolean(isDisabled)}
      style={({pressed}) => [
        styles.center,
        givingWay(title, StyleSheet.flatten([look, placement, press.style]).height),
        look,
        ground ? {backgroundColor: ground} : null,
        rounded && styles.rounded,
        placement,
        press.style,
        pressed && styles.pressed,
        isDisabled && styles.disabled,
      ]}
    >
      <Text style={[styles.title, colorScheme === 'secondary' && styles.dark]} numberOfLines={1}>
        {title}
      </Text>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  center: {alignItems: 'center', justifyContent: 'center'},
  button: {height: 35, marginRight: 5, marginBottom: 10, padding: 0, borderRadius: 5, backgroundColor: '#1F84FF'},
  small: {height: 28},
  rounded: {borderRadius: 100},
  pressed: {opacity: 0.8},
  disabled: {opacity: 0.4},
  title: {maxWidth: '100%', color: '#fff', fontSize: fonts.size15},
  dark: {color: colors.blackGray},
})
