/*
 * Passes each call on to a module that is loaded on demand, while the filters and isCancelled are
 * at hand at once.
 */
import {documentTypes} from './documentTypes'
import type {Pickers} from './types'

export {isCancelled} from './picked'
export type {PickedDocument, PickedMedia, PickOptions} from './types'

// Fetched when the first picker opens.
const system = () => import('./system')

export const pickers: Pickers = {
  openCamera: async options => (await system()).openCamera(options),
  openPicker: async options => (await system()).openPicker(options),
  pickDocuments: async options => (await system()).pickDocuments(options),
  documentTypes,
  // It has a module of its own, so clearing out old shots doesn't load the pickers.
  removeOldShots: async () => (await import('./oldShots')).removeOldShots(),
}
