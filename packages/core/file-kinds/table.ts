const drawn = ['.jpg', '.jpeg', '.png', '.bmp']
const image = [...drawn, '.gif', '.webp', '.heic']
const withCapitals = (list: string[]) => [...list, ...list.map(suffix => suffix.toUpperCase())]

/** The named sets. They differ on purpose: each says what one part of the app takes or can show. */
export const suffixes = {
  /** What the upload sheets take unless told otherwise. */
  photo: drawn,
  image,
  /** All in small letters or all in capitals. */
  pickedImage: withCapitals(image),
  video: ['.mp4', '.avi', '.wmv', '.mpg', '.mpeg', '.mov'],
  /** What a web page's preview shows. */
  previewImage: [...drawn, '.webp', '.heic'],
  /** What `ResizeImage` draws. */
  sizedImage: [...drawn, '.webp'],
  /** What an attachment list opens in the viewer, wherever in the address it stands. */
  attachedImage: withCapitals(drawn),
  vector: ['.svg'],
  pdf: ['.pdf'],
  office: ['.pdf', '.doc', '.docx', '.rtf'],
}

/** By the icon of an attachment. */
export const iconSuffixes = {
  word: ['.doc', '.docx'],
  pdf: suffixes.pdf,
  ppt: ['.ppt', '.pptx'],
  image: [...drawn, '.gif', '.webp', '.tiff', '.ico'],
  excel: ['.xls', '.xlsx', '.csv'],
  audio: ['.mp3', '.wav', '.aac', '.ogg', '.flac', '.m4a'],
  video: ['.mp4', '.mkv', '.avi', '.mov', '.flv', '.wmv', '.mpeg', '.3gp'],
}

/** Types whose second half is not the suffix of their files. */
export const otherNames: Record<string, string | undefined> = {'.jpeg': '.jpg', '.quicktime': '.mov'}

export const mimeTypes: Record<string, string | undefined> = {
  '.html': 'text/html',
  '.css': 'text/css',
  '.js': 'application/javascript',
  '.json': 'application/json',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.png': 'image/png',
  '.gif': 'image/gif',
  '.pdf': 'application/pdf',
  '.txt': 'text/plain',
  '.xml': 'application/xml',
  '.zip': 'application/zip',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.wav': 'audio/wav',
  '.csv': 'text/csv',
  '.dwg': 'application/acad',
  '.cdr': 'application/x-coreldraw',
  '.dxf': 'image/vnd.dxf',
  '.ai': 'application/postscript',
  '.eps': 'application/postscript',
  '.svg': 'image/svg+xml',
  '.tiff': 'image/tiff',
  '.bmp': 'image/bmp',
  '.cad': 'application/octet-stream',
}

export const officeTypes = {
  '.doc': 'application/msword',
  '.docx': 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  '.xls': 'application/vnd.ms-excel',
  '.xlsx': 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  '.ppt': 'application/vnd.ms-powerpoint',
  '.pptx': 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
}
