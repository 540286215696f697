import type {PickOptions} from '@tamo/phone/pickers'
import type {GivenRecord, GivenValue} from '@tamo/theme/entries'

/** What a camera, an album or a document picker gives: each names the same things in its own way. */
export type PickedFile = {
  path?: string
  uri?: string
  filename?: string
  name?: string
  mime?: string
  type?: string
  size?: number
  /** A picture in Base64. */
  data?: string
}

/** The record of a stored file. */
export type UploadedFile = {
  url: string
  name?: string
  decodeName?: string
  id?: number | string
  uuid?: number | string
  ref_id?: number | string
  ref_type?: string
  ref_sub_type?: string
  suffix_type?: string
  ref_img?: string
  /** Of object storage. */
  key?: string
}

export type PickSettings = PickOptions & {
  suffix?: string[]
  /** In MiB. */
  maxSize?: number
  customToast?: (text: string) => void
}

/** A web page's request for an upload. It gets all of it back with the result, whatever else it holds. */
export type UploadConfig = {
  uploadUrl?: string
  uploadBase64Url?: string
  /** In bytes. */
  maxSize?: number
  suffix?: string[]
  mediaType?: PickOptions['mediaType']
  onlyCamera?: boolean
  watermark?: boolean
  store_name?: string
  config?: PickSettings
  params?: GivenRecord
  refId?: number | string
  refType?: string
  ref_type?: string
  fileType?: string
  [other: string]: GivenValue
}
