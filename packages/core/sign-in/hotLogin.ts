/*
 * Proves a phone by code or password and puts the accounts found into `useLoginStore` for the
 * person to choose from. `submit` receives one function for each way; both end in `listAccounts`,
 * unless the password has to be changed first. Each request runs through `step`, so a reply that
 * comes after another sign-in has begun changes nothing here.
 */
import {type AccountRecord, LoginApi} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {recordsIn} from '@tamo/core/utilities'
import {devicesNumCheck} from './checks'
import {payloadIn, type Step} from './flow'
import {type Answer, submit} from './submit'
import {type AccountInfo, useLoginStore} from './useLoginStore'

/** Lists the accounts that the form's tab proves, as before the identity service. The chosen one is then signed in. */
export const hotLogin = (tab: string, agreed: boolean, answer: Answer) =>
  submit(tab, agreed, answer, listByCode, listByPassword)

async function listByCode(step: Step) {
  authModel.setLoginMethod('code')
  const {phone, code} = useLoginStore.getState().params.code
  listAccounts(payloadIn(await step(LoginApi.getAccountList({tel: phone, code}))))
}

async function listByPassword(step: Step, answer: Answer) {
  authModel.setLoginMethod('code')
  const {phonePwd} = useLoginStore.getState().params
  // The form keeps the password as `pwd`; the request repeats it as `password`.
  const request = {...phonePwd, client_id: 'erp', login_source: 'APP', password: phonePwd.pwd} as const
  // Asked before the password is sent: if the person declines to sign out the earliest phone, the
  // flow ends without a list.
  if (!(await step(devicesNumCheck(request)))) return
  const data = payloadIn(await step(LoginApi.passwordLogin(request)))
  // Only an explicit false marks a weak password; a reply without `strong_password` does not force
  // a change by itself. An account with password sign-in but no phone number does.
  const mustChange = data.strong_password === false || (data.enable_pwd_login && !data.tel) || data.need_reset_pwd
  if (mustChange) answer(null, {tel: data.tel ?? '', token: data.login_token ?? ''})
  else listAccounts(data)
}

/**
 * Even a single account is listed, not signed in directly. `isLast` marks the end of the list: of
 * three accounts, the one at place 2.
 */
function listAccounts(data: {account_user_list?: AccountRecord[]; auth_state?: string}) {
  const found = recordsIn(data.account_user_list)
  const {curTab} = useLoginStore.getState()
  useLoginStore.setState({
    isLogin: true,
    accountInfo: data as AccountInfo,
    accountList: found.map((account, place) => ({
      ...account,
      curTab,
      login_token: data.auth_state,
      isLast: place === found.length - 1,
    })),
  })
}
