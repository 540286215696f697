import {suffixes} from './table'

/** Of an extension without its ".". Unlike its namesake for pickers, it ignores all capitals. */
const isImage = (extension?: string) => suffixes.image.includes(`.${extension?.toLowerCase()}`)

/** Whether a picked file can get a watermark. Unlike the other tests, it looks past a query. */
export const isImageByUrl = (url?: string | null) => isImage(url?.split('?')[0].split('.').at(-1))
