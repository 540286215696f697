import type {PrinterDevice} from '@tamo/phone/printer/types'
import {Alert} from 'react-native'

let lastQuestion: Promise<unknown> = Promise.resolve()

/**
 * Whether the person says that the printer is switched on; undefined when the question was taken away.
 * Questions wait for each other: Android shows only the last of several, and the others' labels would be lost.
 */
export function askIfOn(title: string, {name}: Partial<PrinterDevice>) {
  const ask = () =>
    new Promise<boolean | undefined>(answer =>
      Alert.alert(
        title,
        `请确认打印机 ${name || '-'} 是否处于可连接状态`,
        [
          {text: '关机状态', style: 'cancel', onPress: () => answer(false)},
          {text: '开机状态', onPress: () => answer(true)},
        ],
        {onDismiss: () => answer(undefined)},
      ),
    )
  const question = lastQuestion.then(ask)
  lastQuestion = question
  return question
}
