export {NewTamoUpload} from './NewTamoUpload'
export {TAMOUpload} from './TAMOUpload'
export type {PickedFile, PickSettings, UploadConfig, UploadedFile} from './types'
export {uploadFiles} from './uploadFiles'

// Only for remote applications.

export {getImageSize} from './getImageSize'
