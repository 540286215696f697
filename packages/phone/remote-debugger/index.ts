/*
 * Gives the native module where the build has one, otherwise a substitute whose `connect` rejects
 * and whose other methods do nothing.
 */
import {NativeModules} from 'react-native'
import type {RemoteDebugger} from './types'

const absent: RemoteDebugger = {
  registerPlugin() {},
  connect: () => Promise.reject(new Error('this build has no remote debugging')),
  retitle() {},
  close() {},
}

export const remoteDebugger: RemoteDebugger = NativeModules.RemoteDebugger ?? absent
