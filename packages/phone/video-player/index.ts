/*
 * Gives the native player its type; `undefined` where none is registered.
 */
import {NativeModules} from 'react-native'
import type {VideoPlayer} from './types'

export const TAMOAVPlayerBridge: VideoPlayer | undefined = NativeModules.TAMOAVPlayerBridge
