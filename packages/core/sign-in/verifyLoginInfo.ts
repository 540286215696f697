import {REGEX} from '@tamo/core/numbers'
import type {PasswordProof} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {showToast} from '@tamo/theme/floating'

/** The inputs of the sign-in form: "1" phone and code, "2" account and password, "3" authorisation code. */
export type LoginParams = {
  code: {phone: string; code: string}
  /** A new field that is to be sent belongs into `PasswordProof`: any other stays in the form. */
  phonePwd: {account: string; pwd: string; company_id: string} & Omit<PasswordProof, 'username' | 'password'>
  authCode: string
}

export const newParams = (): LoginParams => ({
  code: {phone: '', code: ''},
  phonePwd: {account: '', pwd: '', company_id: ''},
  authCode: '',
})

export const initParam = newParams()

function fault(tab: number, input: unknown): string | undefined {
  if (tab === 1) {
    const {phone, code} = input as LoginParams['code']
    if (!phone) return '请输入手机号码'
    if (!REGEX.TEL.test(phone)) return '手机号格式不正确，请确认'
    // The number that the app stores review the app with gets no text messages.
    return code || phone === settings.reviewTel ? undefined : '请输入验证码'
  }
  if (tab === 2) {
    const {company_id, account, pwd} = input as LoginParams['phonePwd']
    if (!company_id) return '请输入机构号'
    if (!account) return '请输入账号'
    return pwd ? undefined : '请输入密码'
  }
  return input ? undefined : '请输入授权码'
}

/** Whether the input of a tab may be sent; tells the person what is missing. */
export function verifyLoginInfo(tab: number, input: unknown): boolean {
  if (![1, 2, 3].includes(tab)) return false
  const text = fault(tab, input)
  if (text) showToast(text)
  return !text
}
