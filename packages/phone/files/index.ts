import {NativeModules} from 'react-native'

export {isSegment} from './segment'

/** Where the app keeps its own files: the native updater unpacks downloads below it. */
export const documentsDirectory: string = NativeModules.NativeHotUpdate?.documentsDirectory ?? ''
