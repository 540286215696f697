/*
 * Builds the tail of a web address from the signed-in person's name and number, with a SHA-256
 * signature; nonce and time are taken anew on each call.
 */
import {sha256} from '@noble/hashes/sha2.js'
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js'
import {authModel} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {textIn} from '@tamo/core/utilities/fromOutside'

const randomPiece = () => Math.random().toString(36).slice(2, 15)

/** The end of the chat page's query, which tells it who has come. */
export function getSignature() {
  const {name, tel} = authModel.state.userInfos
  const [nonce, timestamp, token] = [randomPiece() + randomPiece(), Date.now(), textIn(tel)]
  // The raw number is signed and only the returned query is encoded: '+86 139' is signed as it
  // stands but sent as %2B86%20139.
  const signed = `nonce=${nonce}&timestamp=${timestamp}&web_token=${token}&${settings.help.chatKey}`
  const fields = {
    c_name: textIn(name),
    nonce,
    timestamp,
    signature: bytesToHex(sha256(utf8ToBytes(signed))).toUpperCase(),
    web_token: token,
    encryption_algorithm: 'SHA256',
  }
  return Object.entries(fields)
    .map(([field, value]) => `&${field}=${encodeURIComponent(value)}`)
    .join('')
}
