export {type AuthModel, authModel, completeModel} from './authModel'
export {endSignIn, endUnfinishedSignIn, personal, signInNumber, signOutsCompleted, useSignInNumber} from './change'
export type {SignInHandOff, SignInItem, SignInOperations} from './operations'
export {restoreSession} from './restoreSession'
export {roleAuth} from './roleAuth'
export {sleep} from './sleep'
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
