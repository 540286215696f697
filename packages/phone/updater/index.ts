/*
 * Gives the two native update modules their types; nothing is checked at run time.
 */
import {NativeModules} from 'react-native'
import type {HotUpdateModule, PackageUpdateModule} from './types'

export const NativeHotUpdate: HotUpdateModule = NativeModules.NativeHotUpdate
export const UpdateModule: PackageUpdateModule = NativeModules.UpdateModule
