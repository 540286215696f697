import {whichPhone} from '@tamo/phone/device'
import {useEffect, useState} from 'react'
import {Keyboard, type TextInputProps} from 'react-native'

/** An iPhone lifts a multi-line input over the rising keyboard only while that input doesn't scroll by itself. */
export function useScrollEnabled({multiline, scrollEnabled}: Pick<TextInputProps, 'multiline' | 'scrollEnabled'>) {
  const [byKeyboard, setByKeyboard] = useState<boolean>()
  useEffect(() => {
    if (!multiline || whichPhone() !== 'ios') return
    const rising = Keyboard.addListener('keyboardWillShow', () => setByKeyboard(false))
    const risen = Keyboard.addListener('keyboardDidShow', () => setByKeyboard(true))
    return () => {
      rising.remove()
      risen.remove()
    }
  }, [multiline])
  return byKeyboard ?? scrollEnabled
}
