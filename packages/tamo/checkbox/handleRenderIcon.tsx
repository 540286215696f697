/*
 * Draws the round mark of a check box, filled in the colour of the current theme when ticked and
 * an empty ring otherwise. The mark takes presses itself and passes them to the handler it is
 * given.
 */
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {TamoIconfontNew} from '../iconfont'
import {commonTheme, themeObject, useLocale} from '../theme'

export type CheckIcon = {
  active: boolean
  size: number
  activeColor?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

/** The round mark of the current theme, whatever colour and style the check box has. */
export const handleRenderIcon = ({active, size, onPress}: CheckIcon) => (
  <Round active={active} size={size} onPress={onPress} />
)

function Round({active, size, onPress}: CheckIcon) {
  const {ThemeName} = useLocale({})
  // Theme names other than these two get the default colours.
  const {primary6} = themeObject[ThemeName === 'orange' || ThemeName === 'green' ? ThemeName : 'default']
  // Hidden from screen readers and the tab order, since the check box around it is already the
  // control. Without a handler, as in a disabled box, it takes no presses.
  return (
    <Pressable
      aria-hidden
      tabIndex={-1}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.disc, {width: size, height: size}, active ? {backgroundColor: primary6} : styles.empty]}
    >
      {active && <TamoIconfontNew name="dui" size={size * 0.625} color="#FFFFFF" />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  disc: {alignItems: 'center', justifyContent: 'center', borderRadius: 999},
  empty: {borderWidth: 1, borderColor: commonTheme.text4},
})
