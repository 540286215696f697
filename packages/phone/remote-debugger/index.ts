import {NativeModules} from 'react-native'
import type {RemoteDebugger} from './types'

const absent: RemoteDebugger = {connect: () => console.warn('this build has no remote debugging')}

export const remoteDebugger: RemoteDebugger = NativeModules.RemoteDebugger ?? absent
