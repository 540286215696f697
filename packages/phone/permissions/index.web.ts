/*
 * Plays the system's permissions in a browser, from one state for each topic. `current` works out
 * what a permission amounts to from its topic, the platform and the API level, and both checks and
 * requests answer from it. A request prompts for the topics that are still denied, stores the
 * choices with `setPermission` and reads the states again. `openSettings` can also grant what no
 * prompt offers any more.
 */
import {whichPhone} from '../device'
import {Alert} from '../react-native/Alert.web'
import {inTurn} from './inTurn'
import {apiLevel, setPermission, stateOf, type Topic} from './states.web'
import {allFiles, type KnownPermission, knownPermissions, topics} from './table.web'
import type {PermissionState, Permissions} from './types'

export type {Permission, PermissionState} from './types'

const android = () => whichPhone() === 'android'

function current(permission: KnownPermission): PermissionState {
  const {topic, since = 0, ended = Number.POSITIVE_INFINITY} = knownPermissions[permission]
  if (!permission.startsWith(whichPhone()) || apiLevel.get() < since) return 'unavailable'
  // At level 34, READ_EXTERNAL_STORAGE is blocked even if the album is granted, because it ended
  // at 33. Background location stays blocked until location itself is granted.
  if (apiLevel.get() >= ended || (topic === 'background' && stateOf('location') !== 'granted')) return 'blocked'
  const state = stateOf(topic)
  // A choice of some photos, made as an iPhone, reads as denied on Android, so it can be asked for
  // again.
  return state === 'limited' && android() ? 'denied' : state
}

const prompt = (topic: Topic) =>
  new Promise<PermissionState>(answer =>
    Alert.alert('权限', `是否允许 Orvane ${topics[topic].wish}？`, [
      ...(topic === 'album' && !android() ? [{text: '选择照片…', onPress: () => answer('limited')}] : []),
      // An iPhone asks only once.
      {text: '禁止', style: 'cancel', onPress: () => answer(android() ? 'denied' : 'blocked')},
      {text: '允许', onPress: () => answer('granted')},
    ]),
  )

let prompting = false

async function systemRequest(wanted: KnownPermission[]): Promise<PermissionState[]> {
  if (prompting) return wanted.map(permission => (current(permission) === 'denied' ? 'blocked' : current(permission)))
  // Chosen before the first prompt: background location that is requested along with a denied
  // location is blocked at this point, and gets no prompt of its own.
  const open = wanted.filter(permission => current(permission) === 'denied')
  prompting = true
  // The set asks once for each topic, so the rough and the exact location share one prompt and one
  // answer. Each prompt waits for the one before.
  for (const topic of new Set(open.map(name => knownPermissions[name].topic))) setPermission(topic, await prompt(topic))
  prompting = false
  // Read anew, since one answer may change several of the wanted permissions.
  return wanted.map(current)
}

const request = (...wanted: KnownPermission[]) => inTurn(() => systemRequest(wanted))

async function openSettings() {
  const refused = (Object.keys(topics) as Topic[]).filter(topic => stateOf(topic) !== 'granted')
  const names = refused.map(topic => topics[topic].name)
  function allowAll() {
    for (const topic of refused) setPermission(topic, 'granted')
  }
  Alert.alert('设置 · Orvane', refused.length ? `未允许：${names.join('，')}` : '已允许全部权限', [
    {text: '返回', style: 'cancel'},
    ...(refused.length ? [{text: '全部允许', onPress: allowAll}] : []),
  ])
}

export const permissions: Permissions = {
  apiLevel: () => (android() ? apiLevel.get() : 0),
  // Android says "blocked" only in answer to a request.
  check: async permission => (android() && current(permission) === 'blocked' ? 'denied' : current(permission)),
  request,
  openSettings,
  hasCamera: () => stateOf('camera') !== 'unavailable',
  holdsAllFiles: async () => current(allFiles) === 'granted',
  requestAllFiles: async () => (await request(allFiles))[0] === 'granted',
}
