// A signed script ends with these bytes: the mark, the token, and zeros up to the full size.
const mark = '/* RCSSB */'
const size = 1280

const algorithm = {name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256'}

const bytesOf = (base64: string) =>
  Uint8Array.from(atob(base64.replaceAll('-', '+').replaceAll('_', '/')), letter => letter.charCodeAt(0))

function split(file: Uint8Array<ArrayBuffer>) {
  const end = new TextDecoder().decode(file.subarray(-size))
  if (file.length < size || !end.startsWith(mark)) return {code: file}
  return {code: file.subarray(0, -size), token: end.slice(mark.length).replace(/\0+$/, '')}
}

async function isGenuine(code: Uint8Array<ArrayBuffer>, token: string, publicKey: string) {
  const der = bytesOf(publicKey.replaceAll(/-----[^-]+-----|\s/g, ''))
  const key = await crypto.subtle.importKey('spki', der, algorithm, false, ['verify'])
  const [header, claims, signature] = token.split('.')
  const signed = new TextEncoder().encode(`${header}.${claims}`)
  if (!(await crypto.subtle.verify(algorithm, key, bytesOf(signature), signed))) return false
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', code))
  const hash = Array.from(digest, byte => byte.toString(16).padStart(2, '0')).join('')
  return JSON.parse(new TextDecoder().decode(bytesOf(claims))).hash === hash
}

/** The script without its signature. Fails for one that wasn't signed with the key, or was altered since. */
export async function checkedScript(file: Uint8Array<ArrayBuffer>, publicKey: string) {
  const {code, token} = split(file)
  if (publicKey && !(token && (await isGenuine(code, token, publicKey).catch(() => false)))) {
    throw new Error('应用脚本的签名无效，已拒绝')
  }
  return code
}
