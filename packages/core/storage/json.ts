import {keyValueStore} from '@tamo/phone/key-value'

export type Json = null | boolean | number | string | Json[] | {[key: string]: Json | undefined}

/** The app's store, taking and giving JSON values. */
export const jsonStorage = {
  setItem: (key: string, value: Json) => keyValueStore.setItem(key, JSON.stringify(value)),
  async getItem<T extends Json>(key: string): Promise<T | undefined> {
    const text = await keyValueStore.getItem(key)
    return text === null ? undefined : JSON.parse(text)
  },
  removeItem: (key: string) => keyValueStore.removeItem(key),
}
