import {useId} from 'react'
import {Modal, type ModalProps} from 'react-native'
import {FloatingHost, HostContext} from './FloatingHost'
import {backTakenIn} from './store'

/** A window of the system over the whole app, in which toasts and dialogs still come out on top. */
export function ModalWindow({children, onRequestClose, ...modal}: ModalProps) {
  const host = useId()
  return (
    <Modal statusBarTranslucent {...modal} onRequestClose={event => backTakenIn(host) || onRequestClose?.(event)}>
      <HostContext value={host}>{children}</HostContext>
      <FloatingHost id={host} open={modal.visible} />
    </Modal>
  )
}
