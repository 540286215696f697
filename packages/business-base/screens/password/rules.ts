import {REGEX} from '@tamo/core/numbers'
import {settings} from '@tamo/core/settings'

export const isStrong = (password: string) => /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[a-zA-Z\d]{8,20}$/.test(password)

export function maskedPhone(tel: string) {
  if (tel.length > 7) return `${tel.slice(0, -8)}****${tel.slice(-4)}`
  return tel.length > 4 ? `${tel.slice(0, 2)}****${tel.slice(-2)}` : tel
}

export const wrongPhoneText = '请输入正确的手机号'

/** Why the identity service is not asked about this phone. */
export function phoneFault(phone: string, whenEmpty = '请输入手机号码') {
  if (!phone) return whenEmpty
  if (phone === settings.reviewTel) return '此号码为内部号，无需发送验证码'
  if (!REGEX.TEL.test(phone)) return wrongPhoneText
}

/** Why the new password of somebody who forgot the old one is not sent. */
export function resetFault(password: string, confirmation: string): {text: string; duration?: number} | undefined {
  if (!password) return {text: '请输入新密码'}
  if (/[^a-zA-Z\d]/.test(password)) return {text: '新密码只能使用英文字母和数字'}
  if (!isStrong(password)) return {text: '新密码需设置为8～20位字符,包含大小写英文和数字', duration: 3000}
  if (confirmation !== password) return {text: '两次输入的密码不一致'}
}

/** `newPassword` is the confirmation of `pwd`. */
export type Change = {pwd: string; newPassword: string; phone: string; code: string}

export const mismatchText = '两次密码不一致'

/** Why a forced change is not sent. */
export function changeFault({pwd, newPassword, phone, code}: Change, idaas: boolean) {
  if (!isStrong(pwd)) return '请检查新密码格式'
  if (!newPassword) return '请输入确认新密码'
  if (!phone) return '请输入手机号'
  if (!code) return '请输入验证码'
  // The ERP back end compares the two itself; the identity service gets only one.
  if (idaas && newPassword !== pwd) return mismatchText
}
