import {suffixes} from './table'

/** Of an extension without its ".". Unlike its namesake for pickers, it ignores all capitals. */
export const isImage = (extension?: string) => suffixes.image.includes(`.${extension?.toLowerCase()}`)

const endsAsImage = (text: string) => isImage(text.split('.').at(-1))

/** Whether a picked file can get a watermark. Unlike the other tests, it looks past a query. */
export function isImageByUrl(url?: string | null) {
  if (!url) return false
  // In a file's address a "?" may be part of its name.
  return endsAsImage(url.split('?')[0]) || (url.startsWith('file://') && endsAsImage(url))
}
