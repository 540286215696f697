import {completeModel} from '@tamo/core/session'
import {operations} from './operations'

completeModel(operations)

export {authModel, sleep} from '@tamo/core/session'
export {devicesNumCheck, idaasVerifyTel} from './checks'
export {signInDialogs} from './dialogs'
export * from './feishu'
export {hotLogin} from './hotLogin'
export {idaasHotLogin} from './idaasHotLogin'
export {socialLogin, socialType} from './socialLogin'
export type {HotLoginResult} from './submit'
export {useAliOnepass} from './useAliOnepass'
export {type LoginAccount, useLoginStore} from './useLoginStore'
export {useLogOut} from './useLogOut'
export type {LoginParams} from './verifyLoginInfo'

// Only for remote applications.

export {handleUrlSchemeNavigation} from './handleUrlSchemeNavigation'
export {onePassLogin} from './onePassLogin'
export {initParam, verifyLoginInfo} from './verifyLoginInfo'
