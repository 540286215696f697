/*
 * Draws the button that signs out; it only emits the 'logOut' event, so the work is left to
 * whoever listens, and nothing is asked or awaited here.
 */
import {emit} from '@tamo/phone/events'
import {colors} from '@tamo/theme/constants'
import {Pressable, StyleSheet, Text} from 'react-native'

export const SignOutButton = () => (
  <Pressable
    accessibilityRole="button"
    onPress={() => emit('logOut')}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={styles.text}>退出登录</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  button: {height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: colors.white},
  pressed: {backgroundColor: colors.btnGrey},
  text: {color: colors.danger, fontSize: 15},
})
