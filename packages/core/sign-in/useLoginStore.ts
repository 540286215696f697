import {type ApiEnvelope, Failure, tellOnce} from '@tamo/core/requests'
import {type AccountChoice, type AccountRecord, LoginApi} from '@tamo/core/requests/endpoints'
import {
  authModel,
  endUnfinishedSignIn,
  type SignInHandOff,
  type SignInItem,
  signInNumber,
  whileLocked,
} from '@tamo/core/session'
import {BuildConfig} from '@tamo/core/settings'
import {setters} from '@tamo/core/stores'
import {recordsIn} from '@tamo/core/utilities'
import {create} from 'zustand'
import {combine} from 'zustand/middleware'
import {devicesNumCheck} from './checks'
import {refusal} from './refusal'
import {type LoginParams, newParams, verifyLoginInfo} from './verifyLoginInfo'

export const socialType = {WECHAT: 'WECHAT', FEISHU: 'LARK_PUBLIC'} as const

/** An account that the person may choose, ready to be signed in. */
export type LoginAccount = AccountRecord & SignInItem & {isLast: boolean; login_token?: string}

type AccountInfo = Partial<AccountChoice> & {login_token?: string; [field: string]: unknown}

/** What the form has to do next: show why the password was refused, or have it changed. */
export type HotLoginResult = {msg?: string} | {tel: string; token: string; type?: 'idaas'}

type Answer = (tab?: string | null, result?: HotLoginResult) => void

const passwordRefusals = [3013, 3014, 3015, 3016, 3017, 3018]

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

const client = {client_id: 'erp', login_source: 'APP'} as const

const codeRequest = ({phone, code}: LoginParams['code']) => ({
  ...client,
  grant_type: 'auth_ticket',
  client_secret: BuildConfig.CLIENT_SECRET,
  phone: {phone_number: phone},
  captcha: code,
  loginType: 'idaas_phone',
})

function payloadIn<Data>(reply: ApiEnvelope<Data | null>) {
  if (reply.code !== 0 || !reply.data) throw refusal(reply)
  return reply.data
}

/** Waits for a step of a flow, and ends the flow there when somebody has signed in or out, or begun to, meanwhile. */
type Step = <Result>(running: Promise<Result>) => Promise<Result>
type Steps = (step: Step) => Promise<unknown>

/** A refusal or a request without a reply ends the flow; the person is told, also where the request was quiet. */
async function flow(steps: Steps, {withHeldTokens = false} = {}) {
  // Feishu or the carrier may answer when somebody has come in another way.
  if (authModel.isLoggedIn) return
  if (!withHeldTokens) endUnfinishedSignIn()
  const signIn = signInNumber()
  try {
    await whileLocked(() =>
      steps(running =>
        running.finally(() => {
          if (signIn !== signInNumber()) throw new Error('overtaken')
        }),
      ),
    )
  } catch (error) {
    console.warn('sign-in flow:', (error as Error).message)
    if (signIn === signInNumber()) tellOnce(error)
  }
}

export const useLoginStore = create(
  combine(fields, (set, get) => {
    /** Signs the only account in, or lets the person choose among several. */
    async function choose(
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
      set({accountInfo: {...choice, login_token: auth_ticket}})
      if (accounts.length !== 1) return set({isLogin: true, accountList: accounts})
      const [account] = accounts
      if (!(await step(devicesNumCheck(deviceRecord(account))))) return
      await authModel.onePassIdaasLogin(account)
    }

    const listOldAccounts = (data: {account_user_list?: AccountRecord[]; auth_state?: string}) => {
      const found = recordsIn(data.account_user_list)
      set({
        isLogin: true,
        accountInfo: data as AccountInfo,
        accountList: found.map((account, place) => ({
          ...account,
          curTab: get().curTab,
          login_token: data.auth_state,
          isLast: place === found.length - 1,
        })),
      })
    }

    /** Leads on from a correct password to what the person still has to do, or tells why it was refused. */
    const handOff = (answer: Answer) => (result: SignInHandOff) => {
      const {curTab, verifyStatus, params} = get()
      if (!('verifyStatus' in result)) {
        if (!passwordRefusals.includes(result.code)) throw refusal(result)
        answer(null, {msg: result.msg})
      } else if (result.verifyStatus === 'verify') {
        if (verifyStatus === 'verify') throw new Failure('手机号未能绑定，请重新登录')
        if (curTab === '2' && verifyStatus === null) set({curTab: '1', verifyStatus: 'verify'})
      } else if (result.type === 'idaas') answer(null, {tel: '', token: '', type: 'idaas'})
      else answer(null, {tel: params.phonePwd.account, token: result.login_token ?? ''})
    }

    /** Gives a customer-service account its phone, then goes on with the sign-in that its password began. */
    async function bindServicePhone(step: Step, answer: Answer) {
      const {code, phonePwd} = get().params
      const proof = payloadIn(await step(LoginApi.getCustomerLogin(codeRequest(code))))
      const bound = await step(LoginApi.customerServicePhoneBind({csr_phone: proof.auth_ticket}))
      if (bound.code !== 0) throw refusal(bound)
      await authModel.getUserProfile(undefined, handOff(answer), {curTab: '2', company_id: phonePwd.company_id})
      // The code is used up: whatever is left to do begins at the password.
      if (!authModel.isLoggedIn) set({curTab: '2', verifyStatus: null})
    }

    async function signInByCode(step: Step) {
      const {params, verifyStatus, socialParams} = get()
      if (verifyStatus === 'bound') {
        const phone = {country_code: '+86', phone_number: params.code.phone}
        const choice = payloadIn(await step(LoginApi.loginBound({phone, captcha: params.code.code, ...socialParams})))
        await choose(step, choice, 'idaas_onePass', ({user_id, company_id, account}) => ({
          user_id,
          company_id,
          account,
        }))
      } else {
        const request = codeRequest(params.code)
        const scene = {login_type: 'SMS_CODE', auth_scene: 'SMS_CODE'} as const
        const choice = payloadIn(await step(LoginApi.getAccountInfo({...request, ...scene})))
        await choose(step, choice, 'idaas_phone', account => ({...account, ...request}))
      }
    }

    async function signInByPassword(step: Step, answer: Answer) {
      const {params, curTab} = get()
      const request = {
        ...params.phonePwd,
        ...client,
        username: params.phonePwd.account,
        password: params.phonePwd.pwd,
        grant_type: 'password',
        client_secret: BuildConfig.CLIENT_SECRET,
        loginType: 'idaas_password',
        curTab,
      } as const
      if (!(await step(devicesNumCheck(request)))) return
      await authModel.onePassIdaasLogin(request, undefined, handOff(answer), {isHiddenMsg: true})
    }

    async function signInByAuthCode() {
      authModel.setLoginMethod('authorizationCode')
      await authModel.onLogin(get().params.authCode)
    }

    async function listByCode(step: Step) {
      const {phone, code} = get().params.code
      listOldAccounts(payloadIn(await step(LoginApi.getAccountList({tel: phone, code}))))
    }

    async function listByPassword(step: Step, answer: Answer) {
      const {phonePwd} = get().params
      const request = {...phonePwd, ...client, password: phonePwd.pwd}
      if (!(await step(devicesNumCheck(request)))) return
      const data = payloadIn(await step(LoginApi.passwordLogin(request)))
      const mustChange = data.strong_password === false || (data.enable_pwd_login && !data.tel) || data.need_reset_pwd
      if (mustChange) answer(null, {tel: data.tel ?? '', token: data.login_token ?? ''})
      else listOldAccounts(data)
    }

    /** Sends the input of a tab once it is complete and the agreement accepted. */
    function submit(tab: string, agreed: boolean, answer: Answer, steps: Record<string, Steps>) {
      const {code, phonePwd, authCode} = get().params
      const [number, input] = {1: [1, code], 2: [2, phonePwd]}[tab] ?? [3, authCode]
      if (!verifyLoginInfo(number as number, input)) return
      if (!agreed) return answer(tab)
      return flow(steps[tab] ?? signInByAuthCode, {withHeldTokens: tab === '1' && get().verifyStatus === 'verify'})
    }

    return {
      ...setters(fields, set),
      setVerifyStatus(verifyStatus: typeof fields.verifyStatus) {
        // Whoever turns back leaves no tokens to the next at this phone.
        if (get().verifyStatus === 'verify' && verifyStatus !== 'verify') endUnfinishedSignIn()
        set({verifyStatus})
      },
      /** Lays new input over that of a tab; the other tabs keep theirs. */
      setParams(value: unknown, tab: string) {
        const {params} = get()
        if (tab === '3') set({params: {...params, authCode: value as string}})
        else {
          const name = tab === '1' ? 'code' : 'phonePwd'
          set({params: {...params, [name]: {...params[name], ...(value as object)}}})
        }
      },

      /** Signs in through the identity service. */
      async idaasHotLogin(tab: string, agreed: boolean, answer: Answer) {
        const byCode = get().verifyStatus === 'verify' ? (step: Step) => bindServicePhone(step, answer) : signInByCode
        await submit(tab, agreed, answer, {1: byCode, 2: (step: Step) => signInByPassword(step, answer)})
      },

      /** Signs in as before the identity service. */
      async hotLogin(tab: string, agreed: boolean, answer: Answer) {
        const old = (steps: Steps) => async (step: Step) => {
          authModel.setLoginMethod('code')
          await steps(step)
        }
        await submit(tab, agreed, answer, {1: old(listByCode), 2: old((step: Step) => listByPassword(step, answer))})
      },

      /** Signs in with the carrier's word for the phone's own number. However that ends, `done` is called once. */
      async onePassLogin(token: string, done: () => void) {
        let isCovered = true
        const uncover = () => {
          if (isCovered) done()
          isCovered = false
        }
        await flow(async step => {
          // The carrier's page would hide what the person is asked next.
          const reply = await step(LoginApi.onePassLogin({type: 'ALIYUN', code: token})).finally(uncover)
          await choose(step, payloadIn(reply), 'idaas_onePass')
        })
        uncover()
      },

      async socialLogin({code, type}: {code: string; type: string}) {
        await flow(async step => {
          const reply = await step(LoginApi.socialLogin({code, type}))
          if (reply.code === 0 && reply.data) await choose(step, reply.data, 'idaas_onePass')
          if (reply.code === 2003) {
            set({curTab: '1', verifyStatus: 'bound', socialParams: {type, union_id: reply.msg ?? ''}})
          }
        })
      },

      resetItems() {
        const {accountInfo, ...start} = fields
        set({...start, params: newParams(), agreementModel: false})
      },
    }
  }),
)
