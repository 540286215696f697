import {completeModel} from '@tamo/core/session'
import type {StoreApi, UseBoundStore} from 'zustand'
import {hotLogin} from './hotLogin'
import {idaasHotLogin} from './idaasHotLogin'
import {onePassLogin} from './onePassLogin'
import {operations} from './operations'
import {socialLogin} from './socialLogin'
import {useLoginStore as store} from './useLoginStore'

completeModel(operations)

// Remote applications find the ways to sign in among the store's members.
const ways = {idaasHotLogin, hotLogin, onePassLogin, socialLogin}
export const useLoginStore = store as UseBoundStore<StoreApi<ReturnType<typeof store.getState> & typeof ways>>
useLoginStore.setState(ways)

export {authModel, sleep} from '@tamo/core/session'
export {devicesNumCheck, idaasVerifyTel} from './checks'
export {signInDialogs} from './dialogs'
export * from './feishu'
export {hotLogin} from './hotLogin'
export {idaasHotLogin} from './idaasHotLogin'
export {socialLogin, socialType} from './socialLogin'
export type {HotLoginResult} from './submit'
export {useAliOnepass} from './useAliOnepass'
export type {LoginAccount} from './useLoginStore'
export {useLogOut} from './useLogOut'
export type {LoginParams} from './verifyLoginInfo'

// Only for remote applications.

export {handleUrlSchemeNavigation} from './handleUrlSchemeNavigation'
export {onePassLogin} from './onePassLogin'
export {initParam, verifyLoginInfo} from './verifyLoginInfo'
