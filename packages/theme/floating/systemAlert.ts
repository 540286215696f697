import {appState} from '@tamo/phone/app-state'
import {whichPhone} from '@tamo/phone/device'
import {Alert, type AlertButton} from 'react-native'
import {swallowSecondTap} from './secondTap'

const {alert} = Alert
const confirmed: AlertButton[] = [{text: '确定'}]

/** Applications also give an error or a number, which ends the app on Android, or what is left of a condition. */
const textOf = <Given extends string | undefined>(given: Given) => {
  if (typeof given === 'boolean') return '' as Given
  return given == null ? given : (String((given as unknown as Error).message || given) as Given)
}

/** Android loses a dialog that comes before: it never shows, and neither a button nor `onDismiss` answers. */
function onceInFront(show: () => void) {
  if (whichPhone() === 'ios' || appState.current() === 'active') return show()
  const stop = appState.listen(state => {
    if (state !== 'active') return
    stop()
    show()
  })
}

// The system's dialog closes at the first tap of two, like the app's own. Its "OK" is English.
Alert.alert = (title, message, buttons, options) => {
  // Some give the options in their place.
  const given = Array.isArray(buttons) ? buttons.filter(Boolean) : []
  const closing = (given.length ? given : confirmed).map(button => ({
    ...button,
    text: textOf(button.text),
    onPress(value?: string) {
      swallowSecondTap()
      button.onPress?.(value as never)
    },
  }))
  const withFlag = {...options, cancelable: Boolean(options?.cancelable)}
  onceInFront(() => alert(textOf(title), textOf(message), closing, withFlag))
}
