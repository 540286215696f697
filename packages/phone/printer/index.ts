import {NativeModules} from 'react-native'
import type {PrintModule} from './types'

export const PrintFunction: PrintModule | undefined = NativeModules.PrintFunction
