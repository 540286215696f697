// React Native's `URL` takes any text for an address and cuts values at their "=", so it can't serve here.
function parsed(address: string) {
  const parts = /^([a-z][a-z\d+.-]*:(?:\/\/[^/?#]*)?)([^?#]*)(?:\?([^#]*))?/i.exec(address)
  return parts && {site: parts[1], path: parts[2], query: parts[3] ?? ''}
}

const endsInPdf = (text: string) => /\.pdf$/i.test(text)

function decoded(text = '') {
  try {
    return decodeURIComponent(text)
  } catch {
    return undefined
  }
}

/** Viewers get their file's address encoded once or twice. */
const decodedValue = (pair: string) => decoded(decoded(pair.replace(/^[^=]*=?/, '').replace(/\+/g, ' '))) ?? ''

/** A path that begins with "/", "./" or "../", read from the site's root. */
function resolved(value: string, site: string) {
  if (value.startsWith('//')) return site.replace(/\/\/.*/, '') + value
  const [path] = value.split(/[?#]/)
  const segments: string[] = []
  for (const segment of path.replace(/^\//, '').split('/')) {
    if (segment === '..') segments.pop()
    else if (segment !== '.') segments.push(segment.replace(/[^!-~]+/g, encodeURIComponent))
  }
  return `${site}/${segments.join('/')}${value.slice(path.length)}`
}

export function isPdfUrl(text: string) {
  const url = parsed(text)
  return !!url && (endsInPdf(url.path) || text.includes('application/pdf'))
}

/** The address of the file behind a viewer's; any other stays as it is. */
export function extractRealPdfUrl(address: string) {
  const url = parsed(address)
  if (!url || isPdfUrl(address)) return address
  for (const value of url.query.split('&').map(decodedValue)) {
    const namesPdf = /\.pdf/i.test(value)
    if (isPdfUrl(value) || (namesPdf && parsed(value))) return value
    if (namesPdf && /^\.{0,2}\//.test(value)) return resolved(value, url.site)
  }
  return address
}

export function extractFilenameFromUrl(address: string) {
  const url = parsed(address)
  if (!url) return `document_${Date.now()}.pdf`
  const name = url.path.split('/').pop() || 'document'
  return endsInPdf(name) ? name : `${name}.pdf`
}

const lastComponent = (name: string) => name.replace(/^[\s\S]*[/\\]/, '').replace(/^\.{0,2}$/, 'document.pdf')

/**
 * A name comes from the page, and must not lead out of the directory. Android's download manager and an iPhone's
 * preview read the path as an address: "%2F" would be a slash there, and "#" or "?" its end. Over a ".." in it, Android
 * 10 ends the app.
 */
export const storedName = (name: string) => lastComponent(decoded(name) ?? name).replace(/[%#?]|\.(?=\.)/g, '_')
