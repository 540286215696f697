/** Of `ResizeImage`. */
export const viewerPictures = {
  noPicture: ['images/viewer/no_picture', 144, 144],
  otherFile: ['images/viewer/other_file', 120, 156],
  pdfMark: ['images/viewer/pdf', 80, 102],
  documentMark: ['images/viewer/document', 80, 104],
} as const
