import {whichPhone} from '@tamo/phone/device'
import {useEffect, useState} from 'react'
import {Keyboard, View} from 'react-native'

/** Stands at the end of a popup and lifts what is above it over an iPhone's keyboard. */
export function KeyboardShim() {
  const [height, setHeight] = useState(0)

  useEffect(() => {
    // Android's windows end at the keyboard.
    if (whichPhone() !== 'ios') return
    setHeight(Keyboard.metrics()?.height ?? 0)
    const shown = Keyboard.addListener('keyboardWillShow', event => setHeight(event.endCoordinates.height))
    const hidden = Keyboard.addListener('keyboardWillHide', () => setHeight(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])

  return <View style={{height}} />
}
