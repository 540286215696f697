/*
 * Draws a pressable add icon for people who have the right in `auth`; the padding is inside the
 * check, so for others not even an empty gap is left.
 */
import type {HasAuthSpec} from '@tamo/core/permissions'
import {StyleSheet, View} from 'react-native'
import {Auth} from '../Auth'
import {XIcon, type XIconProps} from '../XIcon'

type AddButtonProps = Pick<XIconProps, 'color' | 'onPress'> & {auth?: HasAuthSpec}

export function AddButton({auth, color, onPress}: AddButtonProps) {
  return (
    <Auth auth={auth}>
      <View style={styles.box}>
        <XIcon name="add_order" size={20} color={color} onPress={onPress} />
      </View>
    </Auth>
  )
}
AddButton.displayName = 'AddButton'

const styles = StyleSheet.create({box: {paddingTop: 5, paddingRight: 13}})
