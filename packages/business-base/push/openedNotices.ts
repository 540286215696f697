import {whichPhone} from '@tamo/phone/device'
import {on} from '@tamo/phone/events'
import {pushService, RemoteNotificationCenter, ThirdPushModule} from '@tamo/phone/push/service'
import {Alert} from 'react-native'
import {handleNotification} from './handleNotification'
import {recordOf, vendorPayload} from './payload'

const dropped = (error: unknown) => console.warn('a notification was dropped:', error)

function route(notification: unknown, read = vendorPayload) {
  try {
    if (notification) handleNotification(read(notification))
  } catch (error) {
    dropped(error)
  }
}

function androidPayload(notification: unknown) {
  try {
    return recordOf(recordOf(notification).extra || {})
  } catch (error) {
    Alert.alert('提示', JSON.stringify(error, ['name', 'message']))
    return {}
  }
}

/** React Native lets the native side call a callback once, so each notification is followed by a new one. */
function acceptVendorNotices() {
  ThirdPushModule?.onSysNoticeOpened?.(text => {
    acceptVendorNotices()
    route(text)
  })
}

let accepting = false

/** The native side can't forget a handler, so only the first home registers them. */
export function acceptNotice() {
  if (accepting) return
  accepting = true
  const android = whichPhone() === 'android'
  acceptVendorNotices()
  on('onSysNoticeOpened', notification => route(notification))
  if (android) ThirdPushModule?.getInitialNotice?.().then(route, dropped)
  pushService.onOpened(notification => route(notification, android ? androidPayload : recordOf))
}

let asking = false

/** Routes the notification that opened the app on iOS. Screens that appear together would each be handed it. */
export function emitNoticeAction() {
  const center = RemoteNotificationCenter
  if (whichPhone() !== 'ios' || !center || asking) return
  asking = true
  center.pushRemoteNotificationEvent('getLastRemoteNotification', (error, result) => {
    asking = false
    if (error) return dropped(error)
    if (result?.code !== 0 || !result.data) return
    route(result.data, recordOf)
    center.pushRemoteNotificationEvent('cleanLastRemoteNotification', () => {})
  })
}
