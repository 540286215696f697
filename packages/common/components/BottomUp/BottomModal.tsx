import {ModalWindow} from '@tamo/theme/floating'
import type {ModalProps} from 'react-native'
import {Sheet, type SheetProps} from './Sheet'

export type BottomModalProps = SheetProps & {modalProps?: Partial<ModalProps>}

export function BottomModal({modalProps, ...sheet}: BottomModalProps) {
  return (
    <ModalWindow
      animationType="none"
      statusBarTranslucent
      transparent
      visible={sheet.isVisible ?? false}
      onRequestClose={sheet.onBackdropPress}
      {...modalProps}
    >
      <Sheet {...sheet} />
    </ModalWindow>
  )
}
BottomModal.displayName = 'BottomModal'
