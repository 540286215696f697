import {whichPhone} from '../device'
import {Alert} from '../react-native/Alert.web'
import {offerKnob} from '../simulator/index.web'
import {
  allFiles,
  apiLevel,
  cameraPermissions,
  type KnownPermission,
  knownPermissions,
  setPermissions,
  stateOf,
} from './table.web'
import type {PermissionState, Permissions} from './types'

export type {Permission, PermissionState} from './types'

offerKnob('setApiLevel', apiLevel.set)
offerKnob('setPermissions', setPermissions)
offerKnob('setCameraPermission', (state: PermissionState) => setPermissions(state, cameraPermissions))

const android = () => whichPhone() === 'android'

function current(permission: KnownPermission): PermissionState {
  const {since = 0, ended = Number.POSITIVE_INFINITY} = knownPermissions[permission]
  if (apiLevel.get() < since) return 'unavailable'
  return apiLevel.get() < ended ? stateOf(permission) : 'blocked'
}

async function request(...wanted: KnownPermission[]) {
  const open = wanted.filter(permission => current(permission) === 'denied')
  if (open.length) {
    const state = await new Promise<PermissionState>(answer =>
      Alert.alert('权限', `是否允许 Orvane 访问此设备上的${knownPermissions[open[0]].subject}？`, [
        // An iPhone asks only once.
        {text: '禁止', style: 'cancel', onPress: () => answer(android() ? 'denied' : 'blocked')},
        {text: '允许', onPress: () => answer('granted')},
      ]),
    )
    setPermissions(state, open)
  }
  return wanted.map(current)
}

async function openSettings() {
  const refused = (Object.keys(knownPermissions) as KnownPermission[]).filter(name => stateOf(name) !== 'granted')
  const subjects = [...new Set(refused.map(name => knownPermissions[name].subject))]
  Alert.alert('设置 · Orvane', refused.length ? `未允许：${subjects.join('，')}` : '已允许全部权限', [
    {text: '返回', style: 'cancel'},
    ...(refused.length ? [{text: '全部允许', onPress: () => setPermissions('granted', refused)}] : []),
  ])
}

export const permissions: Permissions = {
  apiLevel: () => (android() ? apiLevel.get() : 0),
  // Android says "blocked" only in answer to a request.
  check: async permission => (android() && current(permission) === 'blocked' ? 'denied' : current(permission)),
  request,
  openSettings,
  requestAllFiles: async () => (await request(allFiles))[0] === 'granted',
}
