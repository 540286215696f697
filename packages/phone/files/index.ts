import {NativeModules} from 'react-native'

export {isSegment} from './segment'

const {NativeHotUpdate} = NativeModules

/** Where the app keeps its own files: the native updater unpacks downloads below it. */
export const documentsDirectory =
  NativeHotUpdate?.documentsDirectory ?? NativeHotUpdate?.getConstants?.().documentsDirectory ?? ''
