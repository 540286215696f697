export {type AuthModel, authModel, completeModel} from './authModel'
export type {SignInHandOff, SignInItem, SignInOperations} from './operations'
export {roleAuth} from './roleAuth'
export {restoreSession} from './store'
export type {
  Authority,
  AuthState,
  LegacyUserInfo,
  LoginInfoRecord,
  LoginMethod,
  StoreRecord,
  UserProfile,
  UserType,
} from './types'
