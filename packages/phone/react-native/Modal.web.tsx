import {type ReactNode, useEffect, useRef} from 'react'
import {Modal as WebModal} from 'react-native-web'
import {takeBackButton} from './BackHandler.web'

type ModalProps = {visible?: boolean; onRequestClose?: () => void; children?: ReactNode}

/** The hardware back button belongs to an open window. */
export function Modal({visible = true, onRequestClose, ...rest}: ModalProps) {
  const close = useRef(onRequestClose)
  close.current = onRequestClose

  useEffect(() => (visible ? takeBackButton(() => close.current?.()) : undefined), [visible])

  return <WebModal visible={visible} onRequestClose={onRequestClose} {...rest} />
}
