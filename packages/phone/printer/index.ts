/*
 * Hands out the native printer modules; one that the phone lacks is undefined.
 */
import {NativeModules} from 'react-native'
import type {PrinterModules} from './types'

const {PrintFunction, GPrintFunction, ZiCoxPrintFunc, SnbcPrintFunc} = NativeModules

export const printers: PrinterModules = {PrintFunction, GPrintFunction, ZiCoxPrintFunc, SnbcPrintFunc}
