export {type Json, jsonStorage} from './json'
export * from './keys'
export {TAMOStorage, type UrlSchemeParams} from './TAMOStorage'
export {getToken, saveToken, type TokenRecord} from './token'

// Only for remote applications.

export {signOut} from './token'
