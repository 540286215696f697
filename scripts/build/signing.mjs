import {createPrivateKey, createPublicKey, generateKeyPairSync} from 'node:crypto'
import {existsSync, mkdirSync, readFileSync, writeFileSync} from 'node:fs'
import {join, resolve} from 'node:path'
import {isForRealServices} from './ownSettings.mjs'

const folder = join(import.meta.dirname, '../../.cache/signing')

/** A key for this machine only, made at the first need. */
function ownKeyPath() {
  const path = join(folder, 'private.pem')
  if (existsSync(path)) return path
  const {privateKey} = generateKeyPairSync('rsa', {modulusLength: 2048})
  mkdirSync(folder, {recursive: true})
  try {
    // "wx": of two builds that start together, one makes the key.
    writeFileSync(path, privateKey.export({type: 'pkcs8', format: 'pem'}), {flag: 'wx', mode: 0o600})
  } catch (error) {
    if (error.code !== 'EEXIST') throw error
  }
  return path
}

/** A larger key's signature doesn't fit into the room that a script has for it. */
function canSign(path) {
  try {
    const {asymmetricKeyType, asymmetricKeyDetails} = createPrivateKey(readFileSync(path))
    const bits = asymmetricKeyDetails?.modulusLength ?? 0
    return asymmetricKeyType === 'rsa' && bits >= 2048 && bits <= 4096
  } catch {
    return false
  }
}

/**
 * The file with the key that signs the scripts of remote applications. Apps take only what is signed by the key that
 * they were built with, so that of this machine serves nobody but the stand-ins.
 */
export function signingKeyPath() {
  const path = process.env.SIGNING_KEY
  if (!path) {
    if (isForRealServices()) throw new Error('A build for real services needs its private key: SIGNING_KEY=key.pem')
    return ownKeyPath()
  }
  // Its value isn't repeated: somebody may have put the key itself there.
  if (!canSign(path)) throw new Error('SIGNING_KEY names no readable RSA private key (PEM, 2048 to 4096 bits).')
  return resolve(path)
}

export const publicKey = () =>
  createPublicKey(readFileSync(signingKeyPath())).export({type: 'spki', format: 'pem'}).toString()

const tokenSize = 1280

/**
 * The bundler ends a signed script with its token, which the phone cuts off before it runs the script.
 * @param {Buffer} script
 */
export const codeOf = script =>
  script.subarray(-tokenSize).toString('latin1').startsWith('/* RCSSB */') ? script.subarray(0, -tokenSize) : script
