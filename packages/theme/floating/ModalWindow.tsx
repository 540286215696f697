import {Modal, type ModalProps} from 'react-native'
import {FloatingHost} from './FloatingHost'

/** A window of the system over the whole app, in which toasts and dialogs still come out on top. */
export function ModalWindow({children, ...modal}: ModalProps) {
  return (
    <Modal {...modal}>
      {children}
      <FloatingHost />
    </Modal>
  )
}
