const START = /^(https?):\/\/([\w.-]+|\[[\da-f:]+\])(?::(\d+))?(?:[/?#]|$)/
const usualPorts: Record<string, string> = {http: '80', https: '443'}

/** As a browser writes it; the empty text for any address that isn't plain. React Native's `URL` checks nothing. */
export function originOf(address: unknown) {
  const [, scheme, host, port] = START.exec(String(address).toLowerCase()) ?? []
  if (!scheme) return ''
  return `${scheme}://${host}${port && port !== usualPorts[scheme] ? `:${port}` : ''}`
}

/** A text as it is written into a script. */
export const literal = (text: string) =>
  JSON.stringify(text).replace(/[<\u2028\u2029]/g, sign => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`)

/**
 * The script for pages of these origins alone. Nothing is called before the comparison: a page can replace any
 * function, and read the script that calls it.
 */
export function onlyAt(origins: string[], script: string) {
  const allowed = origins.map(origin => `location.origin === ${literal(origin)}`).join(' || ')
  return `if (${allowed || 'false'}) (function () {\n${script}\n})();\ntrue;`
}
