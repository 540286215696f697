import {getObj} from './getObj'
import {isTraceCode, readTraceCode} from './trace'

function codeOfLabel(json: string) {
  try {
    const label = JSON.parse(json.replace(/[\r\n]/g, ''))
    for (const field of ['code', 'bar_code', 'item_code']) {
      const code = (label[field] ?? '').trim()
      if (code) return code
    }
  } catch {
    // A label that can't be read names no goods.
  }
  return ''
}

/** The goods code in whatever a scanner read; for a label with mangled quotes the whole record. */
export function handleCode(text?: string | null): string | Record<string, string> {
  if (!text) return ''
  if (isTraceCode(text)) return String(readTraceCode(text)?.barCode || '')
  if (!text.includes('{') || !text.includes('}')) return text.trim()
  // The first character of a curly quote that was read in a one-byte code page.
  if (text.includes('â')) return getObj(text)
  return codeOfLabel(text)
}
