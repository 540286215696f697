import {Alert} from 'react-native'

type Question = {title: string; text: string; cancel?: string; confirm?: string}

/** What signing in has the floors above show. They put their own in when they load. */
export const signInDialogs = {
  /** Completes with true when the person confirms. */
  ask: ({title, text, cancel = '取消', confirm = '确定'}: Question) =>
    new Promise<boolean>(answer =>
      Alert.alert(title, text, [
        {text: cancel, style: 'cancel', onPress: () => answer(false)},
        {text: confirm, onPress: () => answer(true)},
      ]),
    ),
  /** Locks the app of a franchisee whose contracts wait for a signature. */
  async checkContracts(_tel?: string) {},
}
