import {DeviceEventEmitter, type EmitterSubscription} from 'react-native'

const added = new Map<{remove(): void}, string>()

/**
 * What applications know as `DeviceEventEmitter`. They hear and say all that the app does, but `removeAllListeners`
 * removes only theirs, with a name or without: the app, its packages and React Native itself listen there, too.
 */
export const applicationEvents = {
  addListener(name, listener, context) {
    const subscription = DeviceEventEmitter.addListener(name, listener, context)
    const own = {
      remove() {
        added.delete(own)
        subscription.remove()
      },
    }
    added.set(own, name)
    return own as EmitterSubscription
  },
  emit: (name, ...values) => DeviceEventEmitter.emit(name, ...values),
  listenerCount: name => DeviceEventEmitter.listenerCount(name),
  removeAllListeners(wanted) {
    for (const [subscription, name] of added) if (wanted == null || name === wanted) subscription.remove()
  },
} as typeof DeviceEventEmitter
