/*
 * Hands on the native module, undefined where the build lacks it.
 */
import {NativeModules} from 'react-native'
import type {FlagPlantModule} from './types'

export const FlagPlantManager: FlagPlantModule | undefined = NativeModules.FlagPlantManager
