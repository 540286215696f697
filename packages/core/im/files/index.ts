import type {ChatFile} from './upload'

export {folder} from './folder'
export type {ChatFile, ChatUpload} from './upload'

// The home page asks this room about the chat's button, and must not load pickers and signer for that.
const picking = () => import('./picking')

/** Stores a file in the chat's bucket. Fails without a reason. */
export const uploadFile = (file: ChatFile) =>
  import('./upload').then(
    ({upload}) => upload(file),
    () => Promise.reject(),
  )

/** Up to nine pictures, not yet stored. */
export const handleImagePicker = async () => (await picking()).pickFewImages()
export const handleUploadImage = async () => Promise.all((await (await picking()).pickImages()).map(uploadFile))

/** Up to nine documents, not yet stored; nothing when none was picked. */
export const handleFilePicker = async () => (await picking()).pickFewDocuments()

export async function handleUploadFile() {
  const files = await (await picking()).pickDocuments()
  return files && Promise.all(files.map(uploadFile))
}
