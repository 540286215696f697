import type {AccountChoice, AccountRecord} from '@tamo/core/requests/endpoints'
import {endUnfinishedSignIn, type SignInItem} from '@tamo/core/session'
import {setters} from '@tamo/core/stores'
import {create} from '@tamo/theme/stores'
import {combine} from 'zustand/middleware'
import {type LoginParams, newParams} from './verifyLoginInfo'

/** An account that the person may choose, ready to be signed in. */
export type LoginAccount = AccountRecord & SignInItem & {isLast: boolean; login_token?: string}

export type AccountInfo = Partial<AccountChoice> & {login_token?: string; [field: string]: unknown}

const fields = {
  curTab: '1',
  params: newParams(),
  isIdaasLogin: true,
  agreement: false,
  agreementModel: true,
  isNeedSend: false,
  pendingLoginType: null as 'wechat' | 'feishu' | null,
  verifyStatus: null as 'verify' | 'bound' | null,
  socialParams: {type: '', union_id: ''},
  isLogin: false,
  accountList: [] as LoginAccount[],
  accountInfo: {} as AccountInfo,
}

/** New input and the tab that it belongs to. */
type NewInput =
  | [value: Partial<LoginParams['code']>, tab: '1']
  | [value: Partial<LoginParams['phonePwd']>, tab: '2']
  | [value: string, tab: '3']

/** What the signed-out screens show. The ways to sign in stand beside it, a file each. */
export const useLoginStore = create(
  combine(fields, (set, get, api) => ({
    ...setters(fields, set),
    setVerifyStatus(verifyStatus: typeof fields.verifyStatus) {
      // Whoever turns back leaves no tokens to the next at this phone.
      if (get().verifyStatus === 'verify' && verifyStatus !== 'verify') endUnfinishedSignIn()
      set({verifyStatus})
    },
    /** Lays new input over that of a tab; the other tabs keep theirs. */
    setParams(...[value, tab]: NewInput) {
      const {params} = get()
      if (tab === '1') set({params: {...params, code: {...params.code, ...value}}})
      else if (tab === '2') set({params: {...params, phonePwd: {...params.phonePwd, ...value}}})
      else set({params: {...params, authCode: value}})
    },
    resetItems() {
      const {accountInfo, ...start} = api.getInitialState()
      set({...start, params: newParams(), agreementModel: false})
    },
  })),
)
