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

/** What a dialog hands to its row of buttons, in whose corners its own go on. */
export function footer(
  {cancelText, confirmText, onConfirm, onCancel, onClose}: Partial<AlertDialogProps>,
  radius = 15,
) {
  const close = () => onClose?.(false)
  return {
    cancelText,
    confirmText,
    onConfirm: onConfirm ?? close,
    onCancel: onCancel ?? close,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  }
}
