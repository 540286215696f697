import {decodeFileName, suffixes} from '@tamo/core/file-kinds'
import {textIn} from '@tamo/core/utilities'

export type ListedFile = {url: string; name?: string | null; decodeName?: string | null}

/** A row for each entry that has an address. `index` is its position in the given list. */
export function rowsOf(data: string[], fileList?: ListedFile[] | null) {
  const files: (ListedFile | undefined)[] = fileList?.length ? fileList : data.map(url => ({url}))
  return files
    .map((file, index) => {
      const url = textIn(file?.url)
      return {index, url, name: file?.decodeName || decodeFileName(file?.name ?? undefined) || url.slice(-20)}
    })
    .filter(({url}) => url)
}

export const isPicture = (url: string) => suffixes.attachedImage.some(suffix => textIn(url).includes(suffix))

/** The suffix may stand anywhere, as before a query. */
export function wayToOpen(url: string) {
  if (url.includes('.mp4')) return 'video'
  if (url.includes('.pdf')) return 'pdf'
  return isPicture(url) ? 'picture' : 'system'
}
