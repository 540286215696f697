import {NativeModules} from 'react-native'
import type {SiteMap} from './types'

export const PushNativeMapManager: SiteMap | undefined = NativeModules.PushNativeMapManager
