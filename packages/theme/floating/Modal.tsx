import type {ReactNode} from 'react'
import {Modal as NativeModal, type ModalProps as NativeProps} from 'react-native'
import {AboveKeyboard} from '../above-keyboard'

export type ModalProps = NativeProps & {
  /** Drawn over the content, which it may outlive. */
  floats?: (open: boolean) => ReactNode
}

// Read before `replaceModal` puts another one in its place.
const OwnModal = NativeModal

/** React Native's, which opens and closes as it is told everywhere but on an iPhone. */
export const Modal = ({floats, children, ...modal}: ModalProps) => (
  <OwnModal {...modal}>
    <AboveKeyboard>
      {children}
      {floats?.(modal.visible ?? true)}
    </AboveKeyboard>
  </OwnModal>
)
