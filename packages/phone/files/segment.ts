/**
 * Whether a text can name one folder or file, in a path and in an address alike. Names and versions of downloads come
 * from outside and must not lead anywhere else.
 */
export const isSegment = (text: string) => !/^\.{0,2}$|[\s/\\?#%]/.test(text)
