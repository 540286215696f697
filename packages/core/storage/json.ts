import {keyValueStore} from '@tamo/phone/key-value'
import type {GivenRecord} from '@tamo/theme/entries'

export type Json = null | boolean | number | string | Json[] | {[key: string]: Json | undefined}

/** Also a record that is declared as an `interface`. */
export type Storable = Exclude<Json, object> | GivenRecord

/** The app's store, taking and giving JSON values. */
export const jsonStorage = {
  setItem: (key: string, value: Storable) => keyValueStore.setItem(key, JSON.stringify(value)),
  async getItem<T = Json>(key: string): Promise<T | undefined> {
    const text = await keyValueStore.getItem(key)
    return text === null ? undefined : JSON.parse(text)
  },
  removeItem: (key: string) => keyValueStore.removeItem(key),
}
