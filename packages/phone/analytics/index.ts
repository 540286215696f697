import {NativeModules} from 'react-native'
import type {Analytics} from './types'

/** A build without the native module counts nothing. */
export const AnalyticsUtil: Partial<Analytics> = NativeModules.AnalyticsUtil ?? {}
