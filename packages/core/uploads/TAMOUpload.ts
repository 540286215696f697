import type {Given} from '@tamo/theme/entries'
import {DEFAULT_PATH, pictureOf, recordOf, sendForm, unescaped} from './postForm'
import type {PickedFile} from './types'

async function toCentre(file: {address?: string | null; name: string}) {
  const stored = recordOf(await sendForm({path: '/oa/qel.oa.file.upload', file}))
  return {url: stored.url, name: unescaped(stored.name ?? file.name)}
}

/** The client of the attachment sheets and of the office's file centre. */
export const TAMOUpload = {
  /** Gives the bare address of the stored file. */
  uploadImage: async (file: Given<PickedFile>, refId?: number | string) =>
    recordOf(await sendForm({path: DEFAULT_PATH, file: pictureOf(file), fields: {refType: 'ITEM_PICTURE', refId}})).url,

  uploadCenterFile: (file: Given<PickedFile>) => toCentre(pictureOf(file)),

  uploadCenterFileOther: async (file: Given<PickedFile>) =>
    toCentre({address: file.uri || file.path, name: encodeURIComponent(file.name || pictureOf(file).name)}),
}
