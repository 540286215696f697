import type {AccountChoice} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {recordsIn} from '@tamo/core/utilities'
import {devicesNumCheck} from './checks'
import type {Step} from './flow'
import {type LoginAccount, useLoginStore} from './useLoginStore'

/** Signs the only account in, or lets the person choose among several. */
export async function chooseAccount(
  step: Step,
  choice: AccountChoice,
  loginType: 'idaas_phone' | 'idaas_onePass',
  deviceRecord: (account: LoginAccount) => object = account => account,
) {
  const {auth_ticket} = choice
  const found = recordsIn(choice.user?.accounts)
  const accounts = found.map((account, place) => ({
    ...account,
    // Whatever tab is open, no password was typed, so none has to be changed first.
    curTab: '1',
    loginType,
    user_id: account.id,
    account_id: account.id,
    auth_ticket,
    isLast: place === found.length - 1,
  }))
  useLoginStore.setState({accountInfo: {...choice, login_token: auth_ticket}})
  if (accounts.length !== 1) return useLoginStore.setState({isLogin: true, accountList: accounts})
  const [account] = accounts
  if (!(await step(devicesNumCheck(deviceRecord(account))))) return
  await authModel.onePassIdaasLogin(account)
}
