import assert from 'node:assert/strict'
import type {Pickers} from '../../packages/phone/pickers/types'

type Shared = Record<string, Record<string, {get(): Promise<() => {pickers: Pickers}>}>>
type Container = {init(shared: Shared): unknown}

export const pickerModules = {
  RNCImageCropPicker: {openPicker: async () => ({path: '/tmp/1.jpg', mime: 'image/jpeg', filename: 'IMG_1.HEIC'})},
  RNDocumentPicker: {
    pick: async () => [{uri: 'content://files/7', name: '合同 1.pdf', type: 'application/pdf'}],
    keepLocalCopy: async () => [{status: 'success', localUri: encodeURI('file:///cache/7/合同 1.pdf')}],
  },
}

/** Listens to what the host shares with a remote application, and gives the trial for afterwards. */
export function pickersOf(phone: object) {
  let shared: Shared
  let container: Container | undefined
  Object.defineProperty(phone, 'RemoteAppBase', {
    get: () => container,
    set(loaded?: Container) {
      function init(given: Shared) {
        shared = given
        return loaded?.init(given)
      }
      container = loaded && {...loaded, init}
    },
  })

  // Their libraries load only when a picker opens.
  return async () => {
    const {pickers} = (await Object.values(shared['@tamo/phone/pickers'])[0].get())()
    assert.equal((await pickers.openPicker({}))[0].filename, 'IMG_1.jpg')
    assert.equal((await pickers.pickDocuments({types: ['application/pdf']}))[0].uri, 'file:///cache/7/合同 1.pdf')
  }
}
