/*
 * Offers Android's API level and one list for each permission topic. A choice is written to the
 * shared records at once, and a storage event reads all the lists back from them.
 */
import {apiLevel, setPermission, stateOf, type Topic} from '@tamo/phone/permissions/states.web'
import {topics} from '@tamo/phone/permissions/table.web'
import type {PermissionState} from '@tamo/phone/permissions/types'
import {row, section, select} from './elements'

const states = {granted: '已允许', denied: '先询问', blocked: '已拒绝', unavailable: '不可用'}

function stateKnob(topic: Topic) {
  const {name} = topics[topic]
  // Only the album can be allowed in part, so only its list has a fifth state.
  const offered = Object.entries(topic === 'album' ? {...states, limited: '部分'} : states)
  // `select` wants the text first and the value second, so the pairs are turned round: granted:
  // '已允许' becomes 已允许: 'granted'. Two states with the same text would become one option.
  const options = Object.fromEntries(offered.map(([state, text]) => [text, state]))
  return select(name, options, state => setPermission(topic, state as PermissionState))
}

/** Android's version, and what the person has allowed the app. */
export function permissionKnobs() {
  const levels = Object.fromEntries([29, 30, 31, 33, 34].map(level => [`API ${level}`, String(level)]))
  const level = select('Android API', levels, value => apiLevel.set(Number(value)))
  const knobs = new Map((Object.keys(topics) as Topic[]).map(topic => [topic, stateKnob(topic)]))
  function show() {
    level.value = String(apiLevel.get())
    for (const [topic, knob] of knobs) knob.value = stateOf(topic)
  }
  show()
  addEventListener('storage', show)
  return section('权限', row(level, ...knobs.values()))
}
