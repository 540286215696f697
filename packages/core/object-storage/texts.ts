import {dayjs} from '@tamo/core/dates'

const after = (sign: string, text: string) => text.slice(text.lastIndexOf(sign) + 1)

export function getUuidFileName(filename: string | null | undefined, address: string) {
  const random = Math.random().toString(36).slice(2, 7)
  return `${dayjs().format('YYYYMMDDHHmmss')}-${random}-${Date.now()}.${after('.', filename || after('/', address))}`
}

export const subtypeOf = (mime?: string | null) => mime && after('/', mime)

export function getXmlContent(xml: string, tag: string) {
  const content = new RegExp(`<${tag}>([^]*?)</${tag}>`, 'i').exec(xml)?.[1].trim()
  if (content === undefined) console.log('XML 解析失败，未找到目标标签:', tag)
  return content
}
