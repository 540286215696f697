import {authModel, signInNumber} from '@tamo/core/session'
import {BuildConfig, EnvironmentConfig} from '@tamo/core/settings'
import {whichPhone} from '@tamo/phone/device'
import {network} from '@tamo/phone/network'
import {permissions} from '@tamo/phone/permissions'
import {push} from '@tamo/phone/push'
import {removeAliases} from '@tamo/phone/push/aliases'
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

/** The last start has not bound the person: the next connection makes up for it. */
let unbound = false

const missed = (step: string) => (error: unknown) => {
  unbound = true
  logged(step)(error)
}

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

async function removeAllBind() {
  await push.unbindAccount().catch(logged('unbinding'))
  await removeAliases().catch(logged('removing the aliases'))
}

/** Every step takes its time, so it asks last of all who is signed in. */
async function bind() {
  await removeAllBind()
  const {id, tel} = authModel.state.userInfos
  if (!authModel.isLoggedIn || !id) return
  const signIn = signInNumber()
  await Promise.all([
    push.bindAccount(String(id)).catch(missed('binding')),
    tel && push.addAlias(String(tel)).catch(missed('adding the alias')),
  ])
  // A sign-out meanwhile could not remove what had not arrived yet.
  if (signIn !== signInNumber()) await bind()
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
  await bind()
}

function requestStart() {
  unbound = false
  start().catch(missed('start'))
}

network.listen(connected => connected && unbound && requestStart())

/** Completes once the start has been asked for; the binding follows in its own time. */
export async function initPush() {
  await requestPermission().catch(logged('permission'))
  requestStart()
}
