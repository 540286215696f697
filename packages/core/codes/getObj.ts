/**
 * Reads names and values from a record whose quotes were mangled on the way. "," and ":" alike end a name or a value;
 * only letters, digits, "_", "-" and Chinese characters survive.
 */
export function getObj(text?: string | null): Record<string, string> {
  const record: Record<string, string> = {}
  let name: string | undefined
  let token = ''
  for (const character of text ?? '') {
    if (character === ',' || character === ':') {
      if (name === undefined) {
        name = token
        record[name] = ''
      } else {
        record[name] = token
        name = undefined
      }
      token = ''
    } else if (/[\w\-\u4e00-\u9fa5]/.test(character)) {
      token += character
    }
  }
  record[name ?? ''] = token
  return record
}
