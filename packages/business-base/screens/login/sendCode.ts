/*
 * Asks for a login code by message or voice, choosing the endpoint from the login store. On the
 * idaas side the phone is checked first, and no code is requested for one that is turned away.
 */
import {dataOf} from '@tamo/core/requests'
import {LoginApi} from '@tamo/core/requests/endpoints'
import {idaasVerifyTel, useLoginStore} from '@tamo/core/sign-in'

function request(tel: string, by: 'message' | 'voice') {
  const {isIdaasLogin, verifyStatus} = useLoginStore.getState()
  if (!isIdaasLogin) return by === 'voice' ? LoginApi.getVoiceCode({tel}) : LoginApi.getLoginCode({tel})
  const body = {phone: {phone_number: tel}}
  // Comes before the verify status is looked at, since voice has one endpoint for both cases.
  if (by === 'voice') return LoginApi.getIdaasVoiceCode(body)
  return verifyStatus === 'verify' ? LoginApi.getCustomerLoginCode(body) : LoginApi.getIdaasLoginCode(body)
}

/** False when the phone was turned away, which the person has been told. */
export async function sendCode(phone: string, by: 'message' | 'voice') {
  const {isIdaasLogin} = useLoginStore.getState()
  if (isIdaasLogin && !(await idaasVerifyTel({phone_number: phone, auth_scene: 'SMS_CODE'}))) return false
  await dataOf(request(phone, by))
  return true
}
