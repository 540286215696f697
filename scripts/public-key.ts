import {publicKey} from './build/signing.mjs'

// A native package holds it, to check the scripts that it downloads.
console.log(publicKey().trim())
