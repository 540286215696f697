import {Alert, type AlertButton} from 'react-native'
import {swallowSecondTap} from './secondTap'

const {alert} = Alert
const confirmed: AlertButton[] = [{text: '确定'}]

// The system's dialog closes at the first tap of two, like the app's own. Its "OK" is English.
Alert.alert = (title, message, buttons, options) => {
  const closing = (buttons?.length ? buttons : confirmed).map(button => ({
    ...button,
    onPress(value?: string) {
      swallowSecondTap()
      button.onPress?.(value as never)
    },
  }))
  alert(title, message, closing, options)
}
