/*
 * Gives the browser the phones' file operations, on top of `disk` and, for reading, the picked
 * files that `fileAt` finds as well.
 */
import {whichPhone} from '../device'
import {Alert} from '../react-native/Alert.web'
import {offerKnob} from '../simulator/index.web'
import {disk, nameOf, storedPaths} from './disk.web'
import {fileAt} from './held.web'
import type {FileSystem} from './types'

offerKnob('storedFiles', storedPaths.get)

export const fileSystem: FileSystem = {
  directory: name => (name === 'downloads' && whichPhone() === 'ios' ? '/documents' : `/${name}`),
  // Asks the list of stored paths, so a picked file doesn't count until it is copied.
  exists: async path => storedPaths.get().includes(path),
  remove: disk.remove,
  copy: async (from, to) => disk.write(to, await fileAt(from)),
  async readBase64(path) {
    const bytes = new Uint8Array(await (await fileAt(path)).arrayBuffer())
    // Goes byte by byte, since `btoa` takes no sign above 255.
    return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))
  },
  writeBase64: async (path, content) =>
    disk.write(path, new Blob([Uint8Array.from(atob(content), sign => sign.charCodeAt(0))])),
  async fetchInto(address, path) {
    const reply = await fetch(address, {cache: 'no-store'})
    // An error page is stored, too; the caller has to look at the status.
    await disk.write(path, await reply.blob())
    return {status: reply.status, path}
  },
  preview: async path => Alert.alert(nameOf(path), '手机自带的文档预览', [{text: '完成'}]),
}
