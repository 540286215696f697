import {answerOfAlert} from '@tamo/theme/floating'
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

export const personAgrees = async (
  dialog: '$alert' | '$modalAlert',
  title: string,
  text: string,
  confirmText?: string,
) => (await answerOfAlert((yes, no) => signInDialogs[dialog](title, text, yes, no, undefined, confirmText))) === true
