/*
 * Draws a clipping container with a pressable inside, which shows the title or the children. The
 * content is settled first; then it goes into `givingWay` together with the container's height,
 * given or measured, for an extra style of the container. Other press props pass straight to the
 * `Pressable`, but `disabled` and `onLayout` are taken over here.
 */
import {coverWords, isBlank, partsIn} from '@tamo/tamo/text'
import {colors, fonts, touchOpacity} from '@tamo/theme/constants'
import {givingWay} from '@tamo/theme/long-label'
import {type ReactNode, useState} from 'react'
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'

export type ButtonProps = Omit<PressableProps, 'style' | 'children'> & {
  title?: ReactNode
  titleStyle?: StyleProp<TextStyle>
  /** Of the button itself; the container round it clips to its own. */
  radius?: number
  /** While it is pressed. */
  activeOpacity?: number
  containerStyle?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
  /** In the place of the title. */
  children?: ReactNode
}

export function Button({
  title,
  titleStyle,
  radius = 3,
  activeOpacity = touchOpacity,
  containerStyle,
  buttonStyle,
  disabled,
  children,
  ...press
}: ButtonProps) {
  // Children made up of blanks, such as ' ', false and '', leave the title in place; a 0 counts as
  // content.
  const content = partsIn(children).every(isBlank) ? title : children
  const [height, setHeight] = useState<number>()
  // A height in `containerStyle` wins over the measured one, which is undefined until the first
  // layout. The result stands before `containerStyle` in the list below, so the caller's style can
  // still override it.
  const long = givingWay(content, StyleSheet.flatten(containerStyle)?.height ?? height)
  return (
    <View style={[styles.container, long, {borderRadius: radius}, containerStyle]}>
      <Pressable
        accessibilityRole="button"
        {...press}
        // Another value, such as the 0 of a service, ends the app on Android.
        disabled={Boolean(disabled)}
        onLayout={event => {
          // This handler replaces the one in `press`, so the caller's own has to be called from
          // here.
          setHeight(event.nativeEvent.layout.height)
          press.onLayout?.(event)
        }}
        style={({pressed}) => [
          styles.button,
          {borderRadius: radius},
          buttonStyle,
          pressed && {opacity: activeOpacity},
          disabled && styles.disabled,
        ]}
      >
        {coverWords(
          content,
          <Text style={[styles.title, titleStyle, disabled && styles.disabledTitle]} numberOfLines={1} />,
        )}
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  container: {maxWidth: '100%', overflow: 'hidden'},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    backgroundColor: colors.primary,
  },
  disabled: {backgroundColor: colors.btnGrey},
  title: {flexShrink: 1, color: colors.white, fontSize: fonts.size16, textAlign: 'center'},
  disabledTitle: {color: colors.placeholderGrey},
})
