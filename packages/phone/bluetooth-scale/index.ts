/*
 * Gives the scale's native module, which callers must expect to be missing.
 */
import {NativeModules} from 'react-native'
import type {BluetoothScaleModule} from './types'

export const HoldBluetooth: BluetoothScaleModule | undefined = NativeModules.HoldBluetooth
