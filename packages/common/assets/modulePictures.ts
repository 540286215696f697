/** Of the home page's own modules, the academy and attachments. */
export const modulePictures = {
  banner: ['images/banner', 1098, 540],
  'banner-2': ['images/banner-2', 1098, 540],
  'banner-3': ['images/banner-3', 1098, 540],
  'banner-data': ['images/banner-data', 1098, 300],
  banner1: ['images/banner1', 1098, 402],
  academyBanner: ['images/academy_banner', 1098, 540],
  notice: ['images/icon-notice', 72, 72],
  noticeUnread: ['images/icon-notice-unread', 72, 72],
  noticeHead: ['images/noticeItem/bg', 930, 300],
  news: ['images/icon_news', 48, 48],
} as const

/**
 * A row is file, width and height, with the file lacking its ".png", as `references` expects. `as
 * const` keeps each row a tuple; without it the rows would widen to arrays of strings and numbers
 * and no longer fit `PictureFile`.
 */
export const filePictures = {
  word: ['images/fileEnum/word', 72, 72],
  pdf: ['images/fileEnum/pdf', 72, 72],
  ppt: ['images/fileEnum/ppt', 72, 72],
  image: ['images/fileEnum/image', 72, 72],
  excel: ['images/fileEnum/excel', 72, 72],
  audio: ['images/fileEnum/audio', 72, 72],
  video: ['images/fileEnum/video', 72, 72],
  default: ['images/fileEnum/default', 72, 72],
} as const
