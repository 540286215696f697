import {bindPhone} from '@tamo/core/session'
import {BuildConfig, EnvironmentConfig} from '@tamo/core/settings'
import {jsonStorage, PUSH_BINDING_KEY} from '@tamo/core/storage'
import {whichPhone} from '@tamo/phone/device'
import {onNetworkReturn} from '@tamo/phone/network/onNetworkReturn'
import {permissions} from '@tamo/phone/permissions'
import {pushService} from '@tamo/phone/push/service'
import {Alert} from 'react-native'

const channel = {
  id: 'tamoware',
  name: 'Orvane',
  description: 'Orvane通知信息',
  importance: 3,
  allowBubbles: true,
  light: true,
  showBadge: true,
  vibration: true,
  vibrationPattern: [100, 200, 300, 400, 500, 400, 300, 200, 400],
}

const logged = (step: string) => (error: unknown) => console.warn(`push, ${step}:`, error)

const FIRST_ANDROID_THAT_ASKS = 33

async function requestPermission() {
  if (permissions.apiLevel() < FIRST_ANDROID_THAT_ASKS) return
  const [state] = await permissions.request('android.permission.POST_NOTIFICATIONS')
  if (state === 'granted') return
  const buttons = [
    {text: '取消', style: 'cancel' as const},
    {text: '确定', onPress: () => permissions.openSettings().catch(logged('settings'))},
  ]
  Alert.alert('请打开推送权限', '请打开推送权限，否则无法收到推送消息', buttons, {cancelable: false})
}

async function start() {
  const phone = whichPhone()
  const keys = EnvironmentConfig.aliCloudPushKey[BuildConfig.ENV]?.[phone]
  if (!keys) throw new Error(`no keys for ${BuildConfig.ENV} on ${phone}`)
  await pushService.start(keys.appKey, keys.appSecret)
  if (phone === 'ios') {
    pushService.showInForeground(true).catch(logged('showing in the foreground'))
  } else {
    pushService.startVendorChannels().catch(logged('vendor channels'))
    pushService.createChannel(channel).catch(logged('channel'))
  }
  await bindPhone()
}

/** The last start has failed. */
let failed = false

function requestStart() {
  failed = false
  start().catch(error => {
    failed = true
    logged('start')(error)
  })
}

/** For a start without a network, and for somebody who left without one. */
async function makeUp() {
  const isOpen = failed || (await jsonStorage.getItem(PUSH_BINDING_KEY).catch(logged('reading the note')))
  if (isOpen) requestStart()
}

makeUp()
onNetworkReturn(makeUp)

/** Completes once the start has been asked for; the binding follows in its own time. */
export async function initPush() {
  await requestPermission().catch(logged('permission'))
  requestStart()
}
