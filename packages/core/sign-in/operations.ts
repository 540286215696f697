import {dayjs} from '@tamo/core/dates'
import {navigationRef} from '@tamo/core/navigation'
import {type ApiEnvelope, expiredText, phoneFacts, tellOnce, tokensOf} from '@tamo/core/requests'
import {accountLogin, Base, LoginApi, legacyUserInfo} from '@tamo/core/requests/endpoints'
import {
  type AuthState,
  authModel,
  endSignIn,
  endUnfinishedSignIn,
  type HeldTokens,
  type LegacyUserInfo,
  noTokens,
  readProfile,
  roleAuth,
  type SignInHandOff,
  type SignInItem,
  type SignInOperations,
  signInNumber,
  signOutsCompleted,
  sleep,
  tokenRecordOf,
  type UserProfile,
  whileLocked,
} from '@tamo/core/session'
import {EnvironmentConfig} from '@tamo/core/settings'
import {type Json, jsonStorage, LOGIN_INFO_KEY, saveToken, TAMOStorage} from '@tamo/core/storage'
import {whichPhone} from '@tamo/phone/device'
import {links} from '@tamo/phone/links'
import type {Given} from '@tamo/theme/entries'
import {devicesNumCheck} from './checks'
import {personAgrees, signInDialogs} from './dialogs'
import {handleUrlSchemeNavigation} from './handleUrlSchemeNavigation'
import {refusal} from './refusal'

type Done = () => unknown

const keep = (key: string, value: Json) =>
  void jsonStorage.setItem(key, value).catch(error => console.warn(`store ${key}`, error))

/** Starts what follows a sign-in; it goes on by itself. */
const start = (done?: Done) => void (async () => done?.())().catch(error => console.warn('after the sign-in:', error))

/**
 * Runs the steps of a sign-in. They gather tokens and records first and store them at once, so a failure leaves nothing
 * behind, and an account that is signed in stays whole until the next one is. They call `goOn` before they store: a
 * sign-out or another sign-in in the meantime has the last word. The app is locked until they end.
 */
const signingIn = (steps: (goOn: () => void) => Promise<unknown>, {withHeldTokens = false} = {}) =>
  whileLocked(async () => {
    authModel.setIsLoading(true)
    await signOutsCompleted()
    if (!withHeldTokens) endUnfinishedSignIn()
    const signIn = signInNumber()
    try {
      await steps(() => {
        if (signIn !== signInNumber()) throw new Error('overtaken')
      })
      return true
    } catch (error) {
      console.warn('the sign-in ended:', (error as Error).message)
      if (signIn === signInNumber()) {
        endUnfinishedSignIn()
        tellOnce(error)
      }
      return false
    } finally {
      authModel.setIsLoading(false)
    }
  })

function profileIn(reply: ApiEnvelope<UserProfile | null>) {
  if (reply.code !== 0 || reply.data?.id === undefined) throw refusal(reply)
  return readProfile(reply.data)
}

/** An account that the legacy back end refuses or has no record of does without, unless the refusal ends the sign-in. */
async function legacyRecord(asker: AuthState) {
  const reply = await legacyUserInfo({}, {asker})
  if (reply.code === 1005 || reply.msg === expiredText) throw refusal(reply)
  return reply.data
}

async function openWaitingLink() {
  const signIn = signInNumber()
  if (!(await TAMOStorage.hasUrlSchemeParams())) return
  // The page of a link needs the signed-in screens, and their script may still be on its way.
  do {
    await sleep()
    if (signIn !== signInNumber()) return
  } while (!navigationRef.current?.getRootState()?.routeNames.includes('Home'))
  await handleUrlSchemeNavigation()
}

type Finishing = {
  /** Of a new sign-in; none: the held ones go on. */
  tokens?: HeldTokens
  goOn: () => void
  done?: Done
}

/** Stores who has signed in and opens the app to them. */
async function complete(person: UserProfile, {tokens, goOn, done}: Finishing) {
  const userInfos = {...person, isTemporarily: authModel.state.loginMethod === 'authorizationCode'}
  const asker = {...authModel.state, ...tokens, userInfos}
  const legacy = person.old_access_token ? await legacyRecord(asker) : undefined
  goOn()
  if (tokens) endSignIn({...tokens, userInfos, isLoggedIn: authModel.isLoggedIn})
  else authModel.setUserInfos(userInfos)
  authModel.setUserInfo(legacy ?? {})
  authModel.setPhoneCode('')
  authModel.setSystem(roleAuth(person))
  keep('isLogin', false)
  keep(LOGIN_INFO_KEY, {loginTime: dayjs().format('YYYY-MM-DD HH:mm:ss'), refresh_token: person.refresh_token ?? ''})
  saveToken(tokenRecordOf(person))
  signInDialogs.checkContracts(person.tel).catch(error => console.warn('the contracts were not checked', error))
  start(done)
  authModel.setIsLoggedIn(true)
  authModel.setIsModalVisible(false)
  authModel.setCode('')
  start(openWaitingLink)
}

/** What a person who typed a password must do before the app opens to them. */
function pendingStep(person: UserProfile): SignInHandOff | undefined {
  if (person.customer_service_account && !person.customer_service_tel) return {verifyStatus: 'verify'}
  if (person.need_reset_pwd) return {verifyStatus: 'reset_passwrod', login_token: person.access_token}
}

type OnResult = (result: SignInHandOff) => void

/** Fetches whose the tokens are, and signs them in or hands them on to the step that they still owe. */
async function takeProfile(item: Given<SignInItem>, onResult: OnResult | undefined, {tokens, goOn, done}: Finishing) {
  const asker = tokens && {...tokens, userInfos: {}}
  const person = profileIn(await LoginApi.getUserProfile({company_id: item.company_id}, {asker}))
  goOn()
  const accessToken = person.access_token ?? ''
  const step = item.curTab === '2' && pendingStep(person)
  if (step) {
    const {authorization, refreshToken} = tokens ?? authModel.state
    endSignIn({authorization, refreshToken, accessToken} satisfies HeldTokens)
    keep(LOGIN_INFO_KEY, '')
    return onResult?.(step)
  }
  if (!tokens) authModel.setAccessToken(accessToken)
  await complete(person, {tokens: tokens && {...tokens, accessToken}, goOn, done})
}

const onePassIdaasLogin: SignInOperations['onePassIdaasLogin'] = async (item, done, onResult, options) => {
  await signingIn(async goOn => {
    authModel.setLoginMethod('code')
    const reply = await LoginApi.getOnePassToken(item, {...options, asker: authModel.state})
    goOn()
    if (reply.code === 0) {
      await takeProfile(item, onResult, {tokens: {...noTokens, ...tokensOf(reply.data)}, goOn})
      start(done)
    } else if (!onResult) throw refusal(reply)
    else onResult(reply.code === 2058 ? {verifyStatus: 'reset_passwrod', type: 'idaas'} : reply)
  })
}

const getUserProfile: SignInOperations['getUserProfile'] = (done, onResult, item = {}) =>
  signingIn(goOn => takeProfile(item, onResult, {goOn, done}), {withHeldTokens: true})

const accountChange: SignInOperations['accountChange'] = (account = {}, done) =>
  whileLocked(async () => {
    if (!(await devicesNumCheck(account))) return
    const id = account.id as SignInItem['user_id']
    const item = {
      ...account,
      curTab: '1',
      loginType: 'idaas_onePass',
      user_id: id,
      account_id: id,
      isLast: true,
    } as const
    await authModel.onePassIdaasLogin(item, done)
  })

async function offerNewVersion() {
  const text = '当前的版本号过低，是否前往浏览器下载最新版本?'
  if (await personAgrees('$alert', '提示', text)) await links.open(EnvironmentConfig.ossDownloadUrl)
}

const onLogin: SignInOperations['onLogin'] = async (account, company_id, accessToken, key = 'login', done) => {
  await signingIn(async goOn => {
    const record = await phoneFacts()
    const sent = {account, company_id, ...record}
    let reply: ApiEnvelope<UserProfile | null>
    if (key === 'login') {
      if (!(await devicesNumCheck({company_id, account}))) return
      const options = {asker: authModel.state}
      reply =
        authModel.state.loginMethod === 'authorizationCode'
          ? await Base.tempLogin({...record, code: account}, options)
          : await Base.cardLogin({...sent, version: '2.5', AccessToken: accessToken}, options)
      if (reply.msg?.includes('当前的版本号过低') && whichPhone() === 'android') return start(offerNewVersion)
    } else reply = await accountLogin(sent)
    await complete(profileIn(reply), {tokens: noTokens, goOn, done})
  })
}

export const operations: SignInOperations = {
  onePassIdaasLogin,
  getUserProfile,
  accountChange,
  onLogin,
  async onSend(account) {
    await Base.sendMessage({account})
    authModel.setMobile('验证码已发送至')
    authModel.setIsModalVisible(true)
    authModel.setSend(true, 10)
  },
  async reSend() {
    await Base.sendMessage({account: authModel.state.account})
    authModel.setSend(true, 10)
  },
  async refreshUserInfo({company_id, id}) {
    const signIn = signInNumber()
    const {data} = await LoginApi.userInfoRefresh({companyId: String(company_id), userId: String(id)})
    if (data?.access_token && signIn === signInNumber()) authModel.setUserInfo(data as LegacyUserInfo)
  },
}
