import {isForRealServices} from '../build/ownSettings.mjs'
import {publicKey} from '../build/signing.mjs'

/** That of a release. For the stand-ins each machine has a key of its own, and may make another. */
export const releaseKey = () => (isForRealServices() ? publicKey() : undefined)

/** An app opens only what the key that it was built with has signed. Older records name none. */
export function lackOfKey(published?: string) {
  const key = releaseKey()
  return key && published && key !== published
    ? ['the public key of this SIGNING_KEY (unless the key was renewed, name the one of before)']
    : []
}
