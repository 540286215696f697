import {Alert} from 'react-native'
import type {RemoteDebugger} from './types'

/** Says what support staff would see. */
export const remoteDebugger: RemoteDebugger = {connect: ({title}) => Alert.alert('远程调试已连接', title)}
