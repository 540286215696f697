declare const __SETTINGS__: {scriptPublicKey: string}

/** What the scripts of remote applications are checked with; empty: they need no signature. */
export const publicKey = __SETTINGS__.scriptPublicKey
