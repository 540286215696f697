/*
 * Keeps a dialog's open state beside the question mark that opens it, so each figure has a dialog
 * of its own. The close button, the backdrop and the phone's back button all end in the same
 * close, and nothing outside is told of it.
 */
import {TOKEN} from '@tamo/theme/foundation'
import {ScrollBox} from '@tamo/theme/scroll-box'
import {type ReactNode, useState} from 'react'
import {Pressable, StyleSheet, useWindowDimensions} from 'react-native'
import {TamoButton} from '../button'
import {TamoIconfontNew} from '../iconfont'
import {TamoModal} from '../modal'
import {KeyboardShim} from '../popup/KeyboardShim'
import {coverStringAndNodeToNode} from '../text'

/** A question mark, and the dialog in which it tells what a figure means. */
export function Explanation({name, tips}: {name?: string | null; tips: ReactNode}) {
  const [open, setOpen] = useState(false)
  // Read through the hook, so that the limit follows when the phone is turned: a window 800 high
  // leaves the text 400 before it scrolls.
  const {height} = useWindowDimensions()
  const close = () => setOpen(false)
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${name ?? ''}说明`}
        hitSlop={10}
        onPress={() => setOpen(true)}
      >
        <TamoIconfontNew name="yiwen" size={16} color="rgba(154, 155, 157, 1)" />
      </Pressable>
      <TamoModal isVisible={open} title={name} onClose={close} onBackdropPress={close} onBackButtonPress={close}>
        {/* A long text scrolls by itself, so that the button stays in sight. */}
        <ScrollBox style={[styles.body, {maxHeight: height / 2}]}>
          {coverStringAndNodeToNode(tips, styles.tips)}
        </ScrollBox>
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
