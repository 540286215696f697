import {ModalWindow} from '@tamo/theme/floating'
import {memo} from 'react'
import type {ModalProps} from 'react-native'
import {Watermark} from '../Watermark'

/** A full-screen window that carries the watermark over its content. */
export const ProModal = memo(function ProModal({children, ...modal}: ModalProps) {
  return (
    <ModalWindow animationType="none" {...modal}>
      <Watermark zIndex={1} />
      {children}
    </ModalWindow>
  )
})
ProModal.displayName = 'ProModal'
