export {KmsUploadFiles} from './KmsUploadFiles'
export type {AttachmentDraft} from './types'
export {UploadFiles} from './UploadFiles'
