/*
 * Hands out the native module, undefined where the phone has none.
 */
import {NativeModules} from 'react-native'
import type {OpenWechatModule} from './types'

export const OpenWechat: OpenWechatModule | undefined = NativeModules.OpenWechat
