import {createPublicKey, generateKeyPairSync} from 'node:crypto'
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'

const folder = join(import.meta.dirname, '../../.cache/signing')

/** Signs the scripts of remote applications; made at the first need, for this machine only. */
export const privateKeyPath = join(folder, 'private.pem')

function makeKey() {
  const {privateKey} = generateKeyPairSync('rsa', {modulusLength: 2048})
  mkdirSync(folder, {recursive: true})
  try {
    // "wx": of two builds that start together, one makes the key.
    writeFileSync(privateKeyPath, privateKey.export({type: 'pkcs8', format: 'pem'}), {flag: 'wx', mode: 0o600})
  } catch (error) {
    if (error.code !== 'EEXIST') throw error
  }
}

/** @returns {string} */
export function publicKey() {
  try {
    return createPublicKey(readFileSync(privateKeyPath)).export({type: 'spki', format: 'pem'}).toString()
  } catch (error) {
    if (error.code !== 'ENOENT') throw error
    makeKey()
    return publicKey()
  }
}

const tokenSize = 1280

/**
 * The bundler ends a signed script with its token, which the phone cuts off before it runs the script.
 * @param {Buffer} script
 */
export const codeOf = script =>
  script.subarray(-tokenSize).toString('latin1').startsWith('/* RCSSB */') ? script.subarray(0, -tokenSize) : script
