import {DeviceEventEmitter, type EmitterSubscription} from 'react-native'

/**
 * What an application knows as `DeviceEventEmitter`. It hears and says all that the app does, but `removeAllListeners`
 * removes only its own, with a name or without: the app, other applications and React Native itself listen there, too.
 */
export function applicationEvents() {
  const added = new Map<{remove(): void}, string>()
  return {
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
}
