import {DeviceEventEmitter} from 'react-native'

// Read first of all: stores and components put themselves into these when they are loaded.
globalThis.__TAMO_STORES__ ??= {}
globalThis.__TAMO_COMPONENT__ ??= {}
globalThis.__TAMO__ ??= {event: DeviceEventEmitter}
