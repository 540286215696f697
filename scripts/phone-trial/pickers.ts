import assert from 'node:assert/strict'
import type {Pickers} from '../../packages/phone/pickers/types'
import type {RoomOf} from './rooms'

export const pickerModules = {
  RNCImageCropPicker: {openPicker: async () => ({path: '/tmp/1.jpg', mime: 'image/jpeg', filename: 'IMG_1.HEIC'})},
  RNDocumentPicker: {
    pick: async () => [{uri: 'content://files/7', name: '合同 1.pdf', type: 'application/pdf'}],
    keepLocalCopy: async () => [{status: 'success', localUri: encodeURI('file:///cache/7/合同 1.pdf')}],
  },
}

/** Their libraries load only when a picker opens. */
export async function tryPickers(roomOf: RoomOf) {
  const {pickers} = await roomOf<{pickers: Pickers}>('@tamo/phone/pickers')
  assert.equal((await pickers.openPicker({}))[0].filename, 'IMG_1.jpg')
  assert.equal((await pickers.pickDocuments({types: ['application/pdf']}))[0].uri, 'file:///cache/7/合同 1.pdf')
}
