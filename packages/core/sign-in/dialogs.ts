import {alertId, floating} from '@tamo/theme/floating'
import {Alert} from 'react-native'

type ShowAlert = (
  title: string,
  text: string,
  onConfirm: () => void,
  onCancel: () => void,
  cancelText?: string,
  confirmText?: string,
) => void

const systemAlert: ShowAlert = (title, text, onConfirm, onCancel, cancelText = '取消', confirmText = '确定') =>
  Alert.alert(title, text, [
    {text: cancelText, style: 'cancel', onPress: onCancel},
    {text: confirmText, onPress: onConfirm},
  ])

/** What signing in has the floors above show; the app puts its own dialogs in when it starts. */
export const signInDialogs = {
  $alert: systemAlert,
  $modalAlert: systemAlert,
  /** Locks the app of a franchisee whose contracts wait for a signature. */
  async checkContracts(_tel?: string): Promise<unknown> {
    return undefined
  },
}

/** Completes with true when the person confirms, and with false also when another dialog is in the way. */
export const ask = (dialog: '$alert' | '$modalAlert', title: string, text: string, confirmText?: string) =>
  new Promise<boolean>(answer => {
    if (floating.isActive(alertId)) return answer(false)
    const show = signInDialogs[dialog]
    show(
      title,
      text,
      () => answer(true),
      () => answer(false),
      undefined,
      confirmText,
    )
  })
