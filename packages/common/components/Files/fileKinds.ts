/*
 * Gives an attachment's icon by the suffix of its address, looked up in a table of kinds.
 */
import {filePictures} from '@tamo/common/assets/modulePictures'
import {references} from '@tamo/common/assets/references'

const icons = references(filePictures)

const suffixes = {
  word: ['doc', 'docx'],
  pdf: ['pdf'],
  ppt: ['ppt', 'pptx'],
  image: ['jpg', 'jpeg', 'png', 'gif', 'bmp', 'webp', 'tiff', 'ico'],
  excel: ['xls', 'xlsx', 'csv'],
  audio: ['mp3', 'wav', 'aac', 'ogg', 'flac', 'm4a'],
  video: ['mp4', 'mkv', 'avi', 'mov', 'flv', 'wmv', 'mpeg', '3gp'],
}
const kinds = Object.keys(suffixes) as (keyof typeof suffixes)[]

export function getFileIconPath(url: string) {
  // Takes what follows the last dot, in lower case: "a.b.DOCX" gives "docx" and so `word`. An
  // unlisted suffix gets the default icon.
  const suffix = /\.([^.]*)$/.exec(url)?.[1].toLowerCase() ?? ''
  return icons[kinds.find(kind => suffixes[kind].includes(suffix)) ?? 'default']
}
