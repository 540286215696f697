/**
 * The phones' own clients take an address as it stands. For a single space or Chinese sign an iPhone fails, or escapes
 * the whole address anew.
 */
export const fetchable = (address: string) =>
  address
    .trim()
    .replace(/^https?:/i, scheme => scheme.toLowerCase())
    // Half a surrogate pair can't be encoded.
    .replace(/[^!-~\ud800-\udfff]|["<>\\^`{|}]|%(?![\dA-Fa-f]{2})/gu, encodeURIComponent)
    // Only the first "#" has a meaning, and only a host has brackets.
    .replace(/#(?<=#.*#)|[[\]](?<=[^:/][/?#].*)/g, encodeURIComponent)

export const pathOf = (address: string) => address.replace(/^file:\/\//i, '')

/** For libraries that read a path as an address, where "#", "?" and "%" would mean something. */
export const fileUrl = (path: string) => `file://${pathOf(path).split('/').map(encodeURIComponent).join('/')}`
