/** The phones' own clients take an address as it stands: an iPhone fails on a space or a Chinese sign. */
export const fetchable = (address: string) =>
  address
    .replace(/^https?:/i, scheme => scheme.toLowerCase())
    // Half a surrogate pair can't be encoded.
    .replace(/[^!-~\ud800-\udfff]|["<>^`{|}]/gu, encodeURIComponent)

export const pathOf = (address: string) => address.replace(/^file:\/\//i, '')

/** For libraries that read a path as an address, where "#", "?" and "%" would mean something. */
export const fileUrl = (path: string) => `file://${pathOf(path).split('/').map(encodeURIComponent).join('/')}`
