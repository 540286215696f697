import {REGEX} from '@tamo/core/numbers'
import {dataOf, tellOnce} from '@tamo/core/requests'
import {LoginApi} from '@tamo/core/requests/endpoints'
import {settings} from '@tamo/core/settings'
import {idaasVerifyTel, useLoginStore} from '@tamo/core/sign-in'

export const digitsOf = (text: string) => text.replaceAll(/\D/g, '')

/** "139 1111 0001" */
export function grouped(phone: string) {
  const digits = digitsOf(phone)
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(' ')
}

/** Why no code can be sent to the phone. */
export function phoneFault(phone: string, by: 'message' | 'voice') {
  if (!phone) return '请输入手机号码'
  const internal = phone === settings.reviewTel && '此号码为内部号，无需发送验证码'
  const malformed = !REGEX.TEL.test(phone) && '请输入正确的手机号'
  return by === 'message' ? internal || malformed : malformed || internal
}

function request(tel: string, by: 'message' | 'voice') {
  const {isIdaasLogin, verifyStatus} = useLoginStore.getState()
  if (!isIdaasLogin) return by === 'voice' ? LoginApi.getVoiceCode({tel}) : LoginApi.getLoginCode({tel})
  const body = {phone: {phone_number: tel}}
  if (by === 'voice') return LoginApi.getIdaasVoiceCode(body)
  return verifyStatus === 'verify' ? LoginApi.getCustomerLoginCode(body) : LoginApi.getIdaasLoginCode(body)
}

/** Whether a code is on its way; when none is, the person has been told why. */
export async function sendCode(phone: string, by: 'message' | 'voice') {
  const {isIdaasLogin} = useLoginStore.getState()
  if (isIdaasLogin && !(await idaasVerifyTel({phone_number: phone, auth_scene: 'SMS_CODE'}))) return false
  try {
    await dataOf(request(phone, by))
    return true
  } catch (error) {
    tellOnce(error)
    return false
  }
}
