import {TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {TamoButton} from '../button'
import {TamoIconfontNew} from '../iconfont'
import {TamoModal} from '../modal'
import {KeyboardShim} from '../popup/KeyboardShim'
import {coverStringAndNodeToNode} from '../text'

/** A question mark, and the dialog in which it tells what a figure means. */
export function Explanation({name, tips}: {name?: string; tips: ReactNode}) {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Pressable accessibilityRole="button" accessibilityLabel={`${name ?? ''}说明`} onPress={() => setOpen(true)}>
        <TamoIconfontNew name="yiwen" size={16} color="rgba(154, 155, 157, 1)" />
      </Pressable>
      <TamoModal isVisible={open} title={name} onClose={close} onBackdropPress={close} onBackButtonPress={close}>
        <View style={styles.body}>{coverStringAndNodeToNode(tips, styles.tips)}</View>
        <TamoButton type="primary" square onPress={close}>
          我知道了
        </TamoButton>
        <KeyboardShim />
      </TamoModal>
    </>
  )
}

const styles = StyleSheet.create({
  body: {marginBottom: 20},
  tips: {marginRight: TOKEN.space_1, fontSize: TOKEN.font_size_4, color: TOKEN.grey_7},
})
