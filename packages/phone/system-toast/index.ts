import {ToastAndroid} from 'react-native'

/** The system's own short message, which is seen outside the app too. An iPhone has none. */
export const showSystemToast = (text: string, {long = false} = {}) =>
  ToastAndroid.show(text, long ? ToastAndroid.LONG : ToastAndroid.SHORT)
