import type {ReactNode} from 'react'

/** What the dialogs of all alerts take. */
export type AlertDialogProps = {
  show: boolean
  title?: string
  content?: string
  /** In the place of `content`. */
  children?: ReactNode
  cancelText?: string
  confirmText?: string
  onConfirm?: () => void
  onCancel?: () => void
  /** Called with false for a press that has no handler of its own. */
  onClose?: (show: boolean) => void
}

export function answers({onConfirm, onCancel, onClose}: Partial<AlertDialogProps>) {
  const close = () => onClose?.(false)
  return {onConfirm: onConfirm ?? close, onCancel: onCancel ?? close}
}
