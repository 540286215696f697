/*
 * Draws content and floats together above the keyboard; `floats` gets true only while the window
 * is visible and uncovered.
 */
import {BrowserModal} from '@tamo/phone/react-native/Modal.web'
import {AboveKeyboard} from '../above-keyboard'
import type {ModalProps} from './Modal'

export const Modal = ({floats, children, ...modal}: ModalProps) => (
  <BrowserModal {...modal}>
    <AboveKeyboard>
      {children}
      {floats?.((modal.visible ?? true) && !modal.covered)}
    </AboveKeyboard>
  </BrowserModal>
)
