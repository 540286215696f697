export {decodeFileName, encodeFileName, isEncodedFileName} from '@tamo/core/file-kinds'
export {TamoUpload, type UploadKitParams, uploadImages, uploadImagesByCamera} from './flows'
export {TamoUploadKit} from './TamoUploadKit'
