import {iconSuffixes, mimeTypes, officeTypes, otherNames, suffixes} from './table'

export const videoSuffix = suffixes.video

const dotted = (suffix: string) => (suffix.startsWith('.') ? suffix : `.${suffix}`)

/** The suffix of a name or an address, with its "."; a query counts as part of it. */
export const getUrlMineType = (name: string) => `.${name.slice(name.lastIndexOf('.') + 1)}`

/** "image/jpeg" gives ".jpeg". */
export const suffixOfType = (mime: string) => `.${mime.slice(mime.lastIndexOf('/') + 1)}`

/** Whether a name or an address ends in a suffix of that set, whatever its capitals. */
export const isOfKind = (kind: keyof typeof suffixes, name: string) =>
  suffixes[kind].includes(getUrlMineType(name).toLowerCase())

export const isImage = (suffix: string) => suffixes.pickedImage.includes(dotted(suffix))
export const isVideo = (suffix: string) => videoSuffix.includes(dotted(suffix).toLowerCase())

// The next three: only for remote applications.

export const isMediaUrl = (url: string) => isImage(getUrlMineType(url)) || isVideo(getUrlMineType(url))
export const isFileUrl = (url: string) => !isMediaUrl(url)

export const getMimeType = (suffix: string) => (suffix.startsWith('.') ? mimeTypes[suffix.toLowerCase()] : undefined)

function usual(suffix: string) {
  const small = dotted(suffix).toLowerCase()
  return otherNames[small] ?? small
}

/** Whether a list allows a suffix. Dots and capitals don't matter; jpg is jpeg, and mov is quicktime. */
export const allowsSuffix = (allowed: string[], suffix: string) => allowed.map(usual).includes(usual(suffix))

/** A name without "." gets the suffix of its type. */
export function withSuffix(name: string, mime?: string | null) {
  if (name.includes('.')) return name
  if (!mime || mime === 'application/octet-stream') return `${name}.bin`
  const known = Object.entries({...mimeTypes, ...officeTypes}).find(([, type]) => type === mime)
  return name + (known?.[0] ?? usual(suffixOfType(mime)))
}

const icons = Object.keys(iconSuffixes) as (keyof typeof iconSuffixes)[]

/** The name of an attachment's icon. */
export function iconKindOf(url: string) {
  const suffix = url.includes('.') ? getUrlMineType(url).toLowerCase() : ''
  return icons.find(icon => iconSuffixes[icon].includes(suffix)) ?? 'default'
}
