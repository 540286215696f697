/*
 * Turns a picked file and a page's optional config into one upload and returns the stored record.
 * Pictures and Base64 data go through sendForm, which tells of failures itself, and then recordOf,
 * which insists on an address. Named files use postForm directly, so their status, envelope and
 * toasts are handled here.
 */
import {EnvironmentConfig} from '@tamo/core/settings'
import type {Given} from '@tamo/theme/entries'
import {showToast} from '@tamo/theme/floating'
import {DEFAULT_PATH, envelopeOf, pictureOf, postForm, recordOf, sendForm, UPLOAD_FAILED, unescaped} from './postForm'
import type {PickedFile, UploadConfig, UploadedFile} from './types'

type Config = Given<UploadConfig> | null

/**
 * The config wins, but an empty or zero refId in it falls back to the argument.
 */
const references = (config: Config | undefined, refType: string, refId?: number | string) => ({
  refType: config?.refType || refType,
  refId: config?.refId || refId,
})

/**
 * Only the first two dot-separated pieces of the last path segment count: "IMG%20A.tar.gz" gives
 * "IMG A" and "tar", and a "file" of type application/gzip becomes "IMG A.gzip". An empty base is
 * replaced by the current time.
 */
function plainName({name, mime, type}: Given<PickedFile>, address: string, kind?: string) {
  if (name) return name
  const [base, suffix] = address.slice(address.lastIndexOf('/') + 1).split('.')
  const ending = (kind === 'file' && (mime || type)?.split('/').pop()) || suffix
  return [unescaped(base) || Date.now(), ending].filter(Boolean).join('.')
}

/** The client of web pages, which choose the path. References travel as fields. */
export const NewTamoUpload = {
  uploadImage: async (file: Given<PickedFile>, refId?: number | string, config?: Config) =>
    recordOf(
      await sendForm({
        path: config?.uploadUrl || DEFAULT_PATH,
        file: pictureOf(file),
        fields: references(config, 'ITEM_PICTURE', refId),
      }),
    ),

  /** With the `kind` "file", a file without a name takes its suffix from its MIME type. */
  async uploadFile(file: Given<PickedFile>, kind?: string, config?: Config): Promise<UploadedFile> {
    const address = file.uri || file.path || ''
    const name = plainName(file, address, kind)
    const reply = await postForm({
      path: config?.uploadUrl || DEFAULT_PATH,
      file: {address, name: encodeURIComponent(name)},
      fields: references(config, 'ITEM_FILE', 'file'),
    })
    // postForm resolves whatever the HTTP status, so a gateway's error page must be caught before
    // its text is parsed.
    if (reply.status < 200 || reply.status > 299) {
      showToast(UPLOAD_FAILED)
      throw reply
    }
    const {code, msg, data} = envelopeOf(reply)
    if (code === 0) return {...recordOf(data), name}
    showToast(msg || UPLOAD_FAILED)
    throw msg
  },

  // No file part is sent: the picture travels as a text field, and to apiPrefix instead of
  // postForm's default host.
  uploadByBase64: async (file: Given<PickedFile>, refId?: number | string, config?: Config) =>
    recordOf(
      await sendForm({
        host: EnvironmentConfig.apiPrefix,
        path: config?.uploadBase64Url || DEFAULT_PATH,
        fields: {base64Image: file.data, ...references(config, 'ITEM_PICTURE', refId)},
      }),
    ),
}
