/*
 * Hands on the native module, undefined where the build lacks it.
 */
import {NativeModules} from 'react-native'
import type {NetworkSettingsModule} from './types'

export const NetworkSettings: NetworkSettingsModule | undefined = NativeModules.NetworkSettings
