const mayHoldLong = /[:,[]\s*-?\d{16}/
const tokens = /"[^"\\]*(?:\\.[^"\\]*)*"|\.\d+|(-?\d{16,})(?![\d.eE])/g

/** Like `JSON.parse`, but a whole number that a script can't hold, such as an id of 19 digits, comes as its text. */
export function parseJson(text: string) {
  // To tell numbers from the strings around them takes longer than parsing does.
  if (!mayHoldLong.test(text)) return JSON.parse(text)
  const exact = text.replace(tokens, (token, whole?: string) =>
    whole === undefined || Number.isSafeInteger(Number(whole)) ? token : `"${whole}"`,
  )
  return JSON.parse(exact)
}
