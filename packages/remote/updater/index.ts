export {default as apkUpdateBridge, UpdateModule} from './apkUpdateBridge'
export {default as hotUpdateBridge, NativeHotUpdate} from './hotUpdateBridge'
