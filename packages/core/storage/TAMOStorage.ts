import {keyValueStore} from '@tamo/phone/key-value'
import type {GivenRecord} from '@tamo/theme/entries'
import type {Json, Storable} from './json'
import {URL_SCHEME_PARAMS} from './keys'

/** A page that waits for the next sign-in, left by a link that opened the app. */
export type UrlSchemeParams = {page?: string; params?: GivenRecord}

// Changes of one member read, change and write back; they run in turn so that none is lost.
let moduleWrites: Promise<unknown> = Promise.resolve()

/** Keeps every value wrapped as {"value": …}, the form that remote applications read as well. */
// biome-ignore lint/complexity/noStaticOnlyClass: remote applications call these operations on the class.
export class TAMOStorage {
  static setItem(key: string, value: unknown) {
    keyValueStore.setItem(key, JSON.stringify({value})).catch(error => console.warn(`store ${key}`, error))
  }

  static async getItem<T = Json>(key: string): Promise<T | undefined> {
    return JSON.parse((await keyValueStore.getItem(key)) ?? '{}').value
  }

  static setModuleItem(key: string, field: string, value: Storable) {
    const write = moduleWrites.then(async () => {
      const fields = (await TAMOStorage.getItem<GivenRecord>(key)) ?? {}
      TAMOStorage.setItem(key, {...fields, [field]: value})
    })
    moduleWrites = write.catch(() => {})
    return write
  }

  static async getModuleItem<T = Json>(key: string, field: string): Promise<T | undefined> {
    return (await TAMOStorage.getItem<Record<string, T>>(key))?.[field]
  }

  static removeItem(key: string) {
    return keyValueStore.removeItem(key)
  }

  static async getAllKeys() {
    try {
      return await keyValueStore.getAllKeys()
    } catch {
      console.log('keys')
    }
  }

  static async removeAllCheck() {
    const keys = await TAMOStorage.getAllKeys()
    console.log(keys?.filter(key => key.includes('departCheck')))
  }

  static setUrlSchemeParams(params: UrlSchemeParams) {
    TAMOStorage.setItem(URL_SCHEME_PARAMS, params)
  }

  static async getAndRemoveUrlSchemeParams() {
    const params = await TAMOStorage.getItem<UrlSchemeParams>(URL_SCHEME_PARAMS)
    if (params) await TAMOStorage.removeItem(URL_SCHEME_PARAMS)
    return params
  }

  static async hasUrlSchemeParams() {
    return Boolean(await TAMOStorage.getItem(URL_SCHEME_PARAMS))
  }
}
