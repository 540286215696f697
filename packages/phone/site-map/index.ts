/*
 * Passes on two native modules that a build may lack, so callers have to check for undefined.
 */
import {NativeModules} from 'react-native'
import type {FlagPlantModule, SiteMap} from './types'

export const PushNativeMapManager: SiteMap | undefined = NativeModules.PushNativeMapManager
export const FlagPlantManager: FlagPlantModule | undefined = NativeModules.FlagPlantManager
