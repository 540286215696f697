/*
 * Draws a round close button and calls `onPress`, if there is one, without the press event.
 */
import {IconClosed} from '@tamo/common/assets/icons'
import {colors} from '@tamo/theme/constants'
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'

/** White, and readable over any picture. */
export const CloseButton = ({onPress, style}: {onPress?: () => void; style?: StyleProp<ViewStyle>}) => (
  <Pressable role="button" aria-label="关闭" style={[styles.button, style]} onPress={() => onPress?.()}>
    <IconClosed size={26} color={colors.white} />
  </Pressable>
)

/**
 * The radius of 22 is half of the 44 sides, which makes the button a circle.
 */
const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 8,
    borderRadius: 22,
    backgroundColor: '#00000077',
  },
})
