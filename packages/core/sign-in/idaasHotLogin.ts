import {Failure} from '@tamo/core/requests'
import {LoginApi} from '@tamo/core/requests/endpoints'
import {appProof, authModel, type SignInHandOff} from '@tamo/core/session'
import {devicesNumCheck} from './checks'
import {chooseAccount} from './chooseAccount'
import {payloadIn, type Step} from './flow'
import {refusal} from './refusal'
import {type Answer, submit} from './submit'
import {useLoginStore} from './useLoginStore'

const passwordRefusals = [3013, 3014, 3015, 3016, 3017, 3018]

/** Signs in through the identity service with what the form's tab holds. */
export function idaasHotLogin(tab: string, agreed: boolean, answer: Answer) {
  const binding = useLoginStore.getState().verifyStatus === 'verify'
  return submit(tab, agreed, answer, binding ? bindServicePhone : signInByCode, signInByPassword)
}

async function signInByPassword(step: Step, answer: Answer) {
  const {params, curTab} = useLoginStore.getState()
  const {account, pwd} = params.phonePwd
  const item = {...params.phonePwd, username: account, password: pwd, loginType: 'idaas_password', curTab} as const
  if (!(await step(devicesNumCheck({...item, ...appProof(), grant_type: 'password'})))) return
  await authModel.onePassIdaasLogin(item, undefined, handOff(answer), {isHiddenMsg: true})
}

/** Leads on from a correct password to what the person still has to do, or tells why it was refused. */
const handOff = (answer: Answer) => (result: SignInHandOff) => {
  const {curTab, verifyStatus, params} = useLoginStore.getState()
  if (!('verifyStatus' in result)) {
    if (!passwordRefusals.includes(result.code)) throw refusal(result)
    answer(null, {msg: result.msg})
  } else if (result.verifyStatus === 'verify') {
    if (verifyStatus === 'verify') throw new Failure('手机号未能绑定，请重新登录')
    if (curTab === '2' && verifyStatus === null) useLoginStore.setState({curTab: '1', verifyStatus: 'verify'})
  } else if (result.type === 'idaas') answer(null, {tel: '', token: '', type: 'idaas'})
  else answer(null, {tel: params.phonePwd.account, token: result.login_token ?? ''})
}

/** Whatever else the tab holds goes along. */
const codeRequest = ({phone, code, ...others}: {phone: string; code: string}) =>
  ({
    ...others,
    ...appProof(),
    login_source: 'APP',
    grant_type: 'auth_ticket',
    phone: {phone_number: phone},
    captcha: code,
    loginType: 'idaas_phone',
  }) as const

async function signInByCode(step: Step) {
  const {params, verifyStatus, socialParams} = useLoginStore.getState()
  const {phone, code, ...others} = params.code
  if (verifyStatus === 'bound') {
    const proof = {phone: {country_code: '+86', phone_number: phone}, captcha: code}
    const choice = payloadIn(await step(LoginApi.loginBound({...others, ...proof, ...socialParams})))
    await chooseAccount(step, choice, 'idaas_onePass', ({user_id, company_id, account}) => ({
      user_id,
      company_id,
      account,
    }))
  } else {
    const scene = {login_type: 'SMS_CODE', auth_scene: 'SMS_CODE'} as const
    const choice = payloadIn(await step(LoginApi.getAccountInfo({...codeRequest(params.code), ...scene})))
    await chooseAccount(step, choice, 'idaas_phone', account => ({...account, ...codeRequest({phone, code})}))
  }
}

/** Gives a customer-service account its phone, then goes on with the sign-in that its password began. */
async function bindServicePhone(step: Step, answer: Answer) {
  const {code, phonePwd} = useLoginStore.getState().params
  const proof = payloadIn(await step(LoginApi.getCustomerLogin(codeRequest(code))))
  const bound = await step(LoginApi.customerServicePhoneBind({csr_phone: proof.auth_ticket}))
  if (bound.code !== 0) throw refusal(bound)
  await authModel.getUserProfile(undefined, handOff(answer), {curTab: '2', company_id: phonePwd.company_id})
  // The code is used up: whatever is left to do begins at the password.
  if (!authModel.isLoggedIn) useLoginStore.setState({curTab: '2', verifyStatus: null})
}
