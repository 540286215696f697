/*
 * Plays one of two phones, chosen by a stored record that is read once on loading. A kind set
 * through the knob therefore shows only after a restart.
 */
import {offerKnob, phoneRecord} from '../simulator/index.web'
import type {DeviceFacts, PhoneKind} from './types'

export type {PhoneKind} from './types'

const kind = phoneRecord<PhoneKind>('kind', 'android')
// Fixed until the app restarts, as on a real phone.
const current = kind.get()
offerKnob('setKind', kind.set)
offerKnob('kind', () => current)

export const whichPhone = () => current

const facts = {
  android: {deviceId: 'PGT-AN10', systemName: 'Android', systemVersion: '14', model: 'PGT-AN10', brand: 'HONOR'},
  ios: {deviceId: 'iPhone15,2', systemName: 'iOS', systemVersion: '17.5', model: 'iPhone 14 Pro', brand: 'Apple'},
}

const installation = phoneRecord('installation', '')

export const deviceFacts: DeviceFacts = {
  ...facts[current],
  async uniqueId() {
    // Made on first use and stored, so later calls give the same id.
    if (!installation.get()) installation.set(crypto.randomUUID())
    return installation.get()
  },
  deviceName: async () => (current === 'ios' ? '门店的 iPhone' : '门店手机'),
}
