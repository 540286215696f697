import {type ReactNode, type SyntheticEvent, useEffect, useRef} from 'react'
import {View, Modal as WebModal} from 'react-native-web'
import {takeBackButton} from './BackHandler.web'

type ModalProps = {visible?: boolean; onRequestClose?: () => void; children?: ReactNode}

/** As on phones, a press in the window never reaches what the window was opened from. */
const keepClick = (event: SyntheticEvent) => event.stopPropagation()

/**
 * The hardware back button belongs to an open window. The browser moves the focus into it; that lands on a spot of its
 * own, where it would otherwise open the keyboard for the first text field.
 */
export function Modal({visible = true, onRequestClose, children, ...rest}: ModalProps) {
  const close = useRef(onRequestClose)
  close.current = onRequestClose

  useEffect(() => (visible ? takeBackButton(() => close.current?.()) : undefined), [visible])

  return (
    <WebModal visible={visible} onRequestClose={onRequestClose} onClick={keepClick} {...rest}>
      <View tabIndex={0} style={{position: 'absolute', outlineStyle: 'none'}} />
      {children}
    </WebModal>
  )
}
