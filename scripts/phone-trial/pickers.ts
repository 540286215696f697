/*
 * Answers for the picture and document pickers, and checks the names, addresses and sizes that the
 * app passes on.
 */
import assert from 'node:assert/strict'
import type {Pickers} from '../../packages/phone/pickers/types'
import type {RoomOf} from './rooms'

export const pickerModules = {
  RNCImageCropPicker: {openPicker: async () => ({path: '/tmp/1.jpg', mime: 'image/jpeg', filename: 'IMG_1.HEIC'})},
  RNDocumentPicker: {
    pick: async () => [
      {uri: 'content://files/7', name: '合同 1.pdf', type: 'application/pdf'},
      {uri: 'content://files/8', name: 'empty.pdf', type: 'application/pdf', size: 0},
    ],
    // Looks at the first file only, so each call can copy just one.
    keepLocalCopy: async ({files: [{fileName}]}: {files: {fileName: string}[]}) => [
      fileName === 'empty.pdf'
        ? {status: 'error'}
        : {status: 'success', localUri: encodeURI(`file:///cache/7/${fileName}`)},
    ],
  },
}

/** Their libraries load only when a picker opens. */
export async function tryPickers(roomOf: RoomOf) {
  const {pickers} = await roomOf<{pickers: Pickers}>('@tamo/phone/pickers')
  // The picture is a JPEG despite its `.HEIC` name, so the ending has to change.
  assert.equal((await pickers.openPicker({}))[0].filename, 'IMG_1.jpg')
  const [copied, left] = await pickers.pickDocuments({types: ['application/pdf']})
  // The copy's address comes back decoded, with the size 9 from `stat` in `media.ts`; the document
  // that can't be copied keeps its original address.
  assert.deepEqual([copied.uri, copied.size, left.uri], ['file:///cache/7/合同 1.pdf', 9, 'content://files/8'])
}
