export {type Json, jsonStorage} from './json'
export * from './keys'
export {TAMOStorage, type UrlSchemeParams} from './TAMOStorage'
export {getToken, saveToken, signOut, type TokenRecord} from './token'
