/*
 * Gives out the native push module or, on a phone without one, a substitute whose calls succeed
 * and do nothing.
 */
import {NativeModules} from 'react-native'
import type {Push} from './types'

const {PushModule} = NativeModules

const absent: Push = {
  bindAccount: async () => {},
  unbindAccount: async () => {},
  addAlias: async () => {},
  listAlias: async () => ({}),
  removeAlias: async () => {},
}

export const push: Push = PushModule ?? absent
