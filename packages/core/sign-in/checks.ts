import {tellOnce} from '@tamo/core/requests'
import {LoginApi, type PhoneCheck} from '@tamo/core/requests/endpoints'
import {authModel, signInNumber} from '@tamo/core/session'
import {personAgrees} from './dialogs'

/** Whether the person may sign in on one more phone, or accepts that the earliest one is signed out. */
export async function devicesNumCheck(account: object): Promise<boolean> {
  const signIn = signInNumber()
  const reply = await LoginApi.checkDevicesNum({...account, login_source: 'APP'}, {asker: authModel.state}).catch(
    () => undefined,
  )
  if (signIn !== signInNumber()) return false
  // The check itself must keep nobody out.
  if (reply?.code !== 0 || reply.data) return true
  const text = '同时在线设备数量已达上限，继续登录将强制下线最早登录设备!'
  return personAgrees('$modalAlert', '登录确认', text, '继续登录')
}

/** Whether the identity service knows the phone, asked before a code is sent to it. */
export async function idaasVerifyTel(check: Omit<PhoneCheck, 'login_source'>): Promise<boolean> {
  const reply = await LoginApi.idaasVerifyTel({...check, login_source: 'APP'}).catch(error => void tellOnce(error))
  return reply?.code === 0
}
