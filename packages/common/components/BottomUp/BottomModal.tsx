/*
 * Puts the sheet into a modal window of its own, without the window's animation. A request to
 * close, such as Android's back key, does the same as a press on the backdrop, unless
 * `modalProps`, spread last, says otherwise.
 */
import {ModalWindow} from '@tamo/theme/floating'
import {type ModalProps, StyleSheet} from 'react-native'
import {Sheet, type SheetProps} from './Sheet'

export type BottomModalProps = SheetProps & {modalProps?: Partial<ModalProps>}

export function BottomModal({modalProps, ...sheet}: BottomModalProps) {
  return (
    <ModalWindow
      animationType="none"
      transparent
      visible={sheet.isVisible ?? false}
      onRequestClose={sheet.onBackdropPress}
      {...modalProps}
    >
      <Sheet {...sheet} boxStyle={[styles.box, sheet.boxStyle]} />
    </ModalWindow>
  )
}
BottomModal.displayName = 'BottomModal'

// In the other forms something may stand out of the panel.
const styles = StyleSheet.create({box: {overflow: 'hidden'}})
