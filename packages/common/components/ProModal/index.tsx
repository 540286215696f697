import {memo} from 'react'
import {Modal, type ModalProps} from 'react-native'
import {Watermark} from '../Watermark'

/** A full-screen window that carries the watermark over its content. */
export const ProModal = memo(function ProModal({children, ...modal}: ModalProps) {
  return (
    <Modal statusBarTranslucent animationType="none" {...modal}>
      <Watermark zIndex={1} />
      {children}
    </Modal>
  )
})
ProModal.displayName = 'ProModal'
