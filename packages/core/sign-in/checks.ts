import {DeviceHttp} from '@tamo/core/requests'
import {signInDialogs} from './dialogs'

/** Whether the person may sign in on one more phone, or accepts that the earliest one is signed out. */
export async function devicesNumCheck(account: object): Promise<boolean> {
  const record = {...account, login_source: 'APP'}
  const reply = await DeviceHttp.post('/erp-mdm/qel.account.login.num.check', record, {isHiddenMsg: true}).catch(
    () => null,
  )
  if (reply?.code !== 0 || reply.data) return true
  return signInDialogs.ask({
    title: '登录确认',
    text: '同时在线设备数量已达上限，继续登录将强制下线最早登录设备!',
    confirm: '继续登录',
  })
}
