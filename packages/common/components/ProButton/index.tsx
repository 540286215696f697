/*
 * Wraps `Button` with its own look. A caller's `radius` replaces the one set here, while its
 * styles are laid over the defaults, so it can change one property and keep the others.
 */
import {colors} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'
import {Button, type ButtonProps} from '../Button'

/** The main button of a page: a full blue pill. */
export function ProButton({containerStyle, buttonStyle, ...button}: ButtonProps) {
  return (
    <Button
      radius={0}
      {...button}
      containerStyle={[styles.container, containerStyle]}
      buttonStyle={[styles.button, buttonStyle]}
    />
  )
}
ProButton.displayName = 'ProButton'

const styles = StyleSheet.create({
  container: {marginVertical: 10, borderRadius: 100},
  button: {height: 37.8, backgroundColor: colors.first},
})
