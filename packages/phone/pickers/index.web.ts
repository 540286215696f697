/*
 * Offers the pickers in a browser through its file dialog. Each chosen file goes to holdFile, and
 * what that returns is given out as the record's path or uri. openCamera is the same function as
 * openPicker, so it asks for a file too.
 */
import {holdFile} from '../file-system/held.web'
import type {Pickers, PickOptions} from './types'

export type {PickedDocument, PickedMedia, PickOptions} from './types'

const choose = (multiple = false) =>
  new Promise<File[]>((resolve, reject) => {
    const input = Object.assign(document.createElement('input'), {type: 'file', multiple})
    input.onchange = () => resolve([...(input.files ?? [])])
    // The rejection passes through the awaiting callers unchanged, and its code is the one that
    // isCancelled looks for.
    input.oncancel = () => reject({code: 'E_PICKER_CANCELLED'})
    input.click()
  })

const openPicker = async ({multiple}: PickOptions) =>
  (await choose(multiple)).map(file => ({
    path: holdFile(file, file.name),
    mime: file.type,
    size: file.size,
    filename: file.name,
  }))

export const pickers: Pickers = {
  openCamera: openPicker,
  openPicker,
  pickDocuments: async ({multiple}) =>
    (await choose(multiple)).map(file => ({
      uri: holdFile(file, file.name),
      name: file.name,
      type: file.type,
      size: file.size,
    })),
  documentTypes: {allFiles: '*/*', images: 'image/*', video: 'video/*', pdf: 'application/pdf'},
}
