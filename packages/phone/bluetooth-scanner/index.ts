/*
 * Gives the scanner's native module, which may be missing as well.
 */
import {NativeModules} from 'react-native'
import type {BluetoothScannerModule} from './types'

export const ScanFeasyBlue: BluetoothScannerModule | undefined = NativeModules.ScanFeasyBlue
