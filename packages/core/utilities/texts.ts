import type {GivenRecord} from '@tamo/theme/entries'

/** A value with a unit or a sign before or after it; nothing for an empty value. */
export const addString = (value: string | number | null | undefined, inFront: boolean, affix: string) => {
  if (!value) return ''
  return inFront ? `${affix}${value}` : `${value}${affix}`
}

/** Values are written as they are; whoever puts foreign text into an address escapes it first. */
export function getQuery(record?: Readonly<GivenRecord> | null) {
  const pairs = Object.entries(record ?? {}).map(([name, value]) => `${name}=${value}`)
  return pairs.length > 0 ? `?${pairs.join('&')}` : ''
}

/** The host, without its port, of the first web address in a text. */
export const getHostByUrl = (address?: string | null) => (address ? /https?:\/\/([^:/\s]*)/.exec(address)?.[1] : '')
