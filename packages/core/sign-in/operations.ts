import {dayjs} from '@tamo/core/dates'
import {navigationRef} from '@tamo/core/navigation'
import {type ApiEnvelope, DeviceHttp, failureText, machineType} from '@tamo/core/requests'
import {Base, LoginApi} from '@tamo/core/requests/endpoints'
import {
  authModel,
  type LegacyUserInfo,
  roleAuth,
  type SignInHandOff,
  type SignInItem,
  type SignInOperations,
  type UserProfile,
} from '@tamo/core/session'
import {BuildConfig, EnvironmentConfig} from '@tamo/core/settings'
import {type Json, jsonStorage, LOGIN_INFO_KEY, saveToken, signOut, TAMOStorage} from '@tamo/core/storage'
import {deviceFacts, whichPhone} from '@tamo/phone/device'
import {emit} from '@tamo/phone/events'
import {links} from '@tamo/phone/links'
import {showToast} from '@tamo/theme/floating'
import {devicesNumCheck} from './checks'
import {ask, signInDialogs} from './dialogs'
import {handleUrlSchemeNavigation} from './handleUrlSchemeNavigation'
import {cleanedUp, logout, signOutCount} from './signOut'
import {sleep} from './sleep'

type Done = () => unknown

const keep = (key: string, value: Json) =>
  void jsonStorage.setItem(key, value).catch(error => console.warn(`store ${key}`, error))

/** Starts what follows a sign-in; it goes on by itself. */
const start = (done?: Done) => void (async () => done?.())().catch(error => console.warn('after the sign-in:', error))

/** Nobody is signed in, so nobody's record or token may stay. */
function endSignedOut() {
  authModel.setIsLoggedIn(false)
  authModel.setAuthorization('')
  authModel.setRefreshToken('')
  authModel.setAccessToken('')
  authModel.setUserInfo({})
  authModel.setUserInfos({})
  signOut().catch(() => console.warn('the token record was not removed'))
  jsonStorage.removeItem(LOGIN_INFO_KEY).catch(error => console.warn(`store ${LOGIN_INFO_KEY}`, error))
}

/** A refusal that the person has to be told about. */
class Refused extends Error {}

/**
 * Runs the steps of a sign-in. They call `goOn` before they write anything: a sign-out in the meantime has the last
 * word, and what follows it must not be touched. Whatever comes of the steps, the screen is free again at the end.
 */
async function signingIn<Result>(steps: (goOn: () => void) => Promise<Result>, failed: Result): Promise<Result> {
  authModel.setIsLoading(true)
  emit('loadingOverlay', true)
  await cleanedUp()
  const signOuts = signOutCount()
  const overtaken = () => signOuts !== signOutCount()
  try {
    return await steps(() => {
      if (overtaken()) throw new Error('signed out in the meantime')
    })
  } catch (error) {
    console.warn('the sign-in ended:', (error as Error).message)
    if (!overtaken()) {
      endSignedOut()
      const text = error instanceof Refused ? error.message : failureText(error)
      if (text) showToast(text, {kind: 'fail', duration: 2000})
    }
    return failed
  } finally {
    authModel.setIsLoading(false)
    emit('loadingOverlay', false)
  }
}

/** Stores who has signed in and opens the app to them. */
async function complete(person: UserProfile, goOn: () => void, done?: Done) {
  goOn()
  keep('isLogin', false)
  keep(LOGIN_INFO_KEY, {loginTime: dayjs().format('YYYY-MM-DD HH:mm:ss'), refresh_token: person.refresh_token ?? ''})
  authModel.setUserInfos({...person, isTemporarily: authModel.state.loginMethod === 'authorizationCode'})
  signInDialogs.checkContracts(person.tel).catch(error => console.warn('the contracts were not checked', error))
  authModel.setPhoneCode('')
  authModel.setSystem(roleAuth(person))
  saveToken({
    accessToken: person.old_access_token,
    currentToken: person.access_token,
    userId: person.id,
    username: person.name,
  })
  if (person.old_access_token) {
    const legacy = await Base.getUserInfo()
    goOn()
    authModel.setUserInfo(legacy ?? {})
  }
  start(done)
  authModel.setIsLoggedIn(true)
  authModel.setIsModalVisible(false)
  authModel.setCode('')
  start(async () => {
    if (!(await TAMOStorage.hasUrlSchemeParams())) return
    // The page of a link needs the signed-in screens, and their script may still be on its way.
    do {
      await sleep()
      goOn()
    } while (!navigationRef.current?.getRootState()?.routeNames.includes('Home'))
    await handleUrlSchemeNavigation()
  })
}

/** What a person who typed a password must do before the app opens to them. */
function pendingStep(person: UserProfile): SignInHandOff | undefined {
  if (person.customer_service_account && !person.customer_service_tel) return {verifyStatus: 'verify'}
  if (person.need_reset_pwd) return {verifyStatus: 'reset_passwrod', login_token: person.access_token}
}

function tokenRequest(item: SignInItem) {
  const password = item.loginType === 'idaas_password'
  const {auth_ticket, account_id, account, user_id, store_id} = item
  return {
    grant_type: password ? 'password' : 'auth_ticket',
    client_id: 'erp',
    client_secret: BuildConfig.CLIENT_SECRET,
    login_source: 'APP',
    company_id: item.company_id,
    app_version: EnvironmentConfig.appVersion,
    ...(password
      ? {password: item.password, username: item.username || account}
      : {auth_state: 'auth_ticket', auth_ticket, account_id, account, user_id, store_id}),
  }
}

const onePassIdaasLogin: SignInOperations['onePassIdaasLogin'] = (item, done, onResult, options) =>
  signingIn(async goOn => {
    authModel.setLoginMethod('code')
    const reply = await LoginApi.getOnePassToken(tokenRequest(item), options)
    // Another refusal is told even where it has itself signed the person out.
    if (reply.code === 0 || reply.code === 2058) goOn()
    if (reply.code === 0 && reply.data) {
      // Where another account was signed in, its sign-in ends here.
      authModel.setAuthorization('')
      authModel.setAuthorization(`${reply.data.token_type} ${reply.data.access_token}`)
      authModel.setRefreshToken(reply.data.refresh_token)
      if (await authModel.getUserProfile(undefined, onResult, item)) start(done)
    } else if (reply.code === 2058) onResult?.({verifyStatus: 'reset_passwrod', type: 'idaas'})
    else onResult?.(reply)
  }, undefined)

const getUserProfile: SignInOperations['getUserProfile'] = (done, onResult, item = {}) =>
  signingIn(async goOn => {
    const reply = await LoginApi.getUserProfile({company_id: item.company_id})
    goOn()
    if (reply.code !== 0 || !reply.data) throw new Refused(reply.msg)
    authModel.setAccessToken(reply.data.access_token ?? '')
    const step = item.curTab === '2' && pendingStep(reply.data)
    if (step) {
      onResult?.(step)
      authModel.setUserInfos({})
      keep(LOGIN_INFO_KEY, '')
    } else await complete(reply.data, goOn, done)
    return true
  }, false)

const accountChange: SignInOperations['accountChange'] = async (account = {}, done) => {
  if (!(await devicesNumCheck(account))) return
  const id = account.id as SignInItem['user_id']
  const item = {...account, curTab: '1', loginType: 'idaas_onePass', user_id: id, account_id: id, isLast: true} as const
  await authModel.onePassIdaasLogin(item, done)
}

async function phoneRecord() {
  const {brand, model, systemName, systemVersion} = deviceFacts
  return {
    name: await deviceFacts.deviceName(),
    address: await deviceFacts.uniqueId(),
    brand,
    type: whichPhone().toUpperCase(),
    machine_version: `${systemName}${systemVersion}`,
    machine_name: model,
    machine_type: machineType(),
    source: 'APP',
  }
}

async function offerNewVersion() {
  const text = '当前的版本号过低，是否前往浏览器下载最新版本?'
  if (await ask('$alert', '提示', text)) await links.open(EnvironmentConfig.ossDownloadUrl)
}

const onLogin: SignInOperations['onLogin'] = (account, company_id, accessToken, key = 'login', done) =>
  signingIn(async goOn => {
    const record = await phoneRecord()
    const sent = {account, company_id, ...record}
    let reply: ApiEnvelope<UserProfile | null>
    if (key === 'login') {
      if (!(await devicesNumCheck({company_id, account}))) return
      reply =
        authModel.state.loginMethod === 'authorizationCode'
          ? await Base.tempLogin({...record, code: account})
          : await Base.cardLogin({...sent, version: '2.5', AccessToken: accessToken})
      if (reply.msg?.includes('当前的版本号过低') && whichPhone() === 'android') return start(offerNewVersion)
    } else reply = await DeviceHttp.post('/erp-mdm/qel.erp.user.account.app.login', sent)
    goOn()
    if (reply.code !== 0 || !reply.data) throw new Refused(reply.msg)
    await complete(reply.data, goOn, done)
  }, undefined)

export const operations: SignInOperations = {
  onePassIdaasLogin,
  getUserProfile,
  accountChange,
  onLogin,
  logout,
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
    const whose = authModel.state.userInfos.id
    const {data} = await LoginApi.userInfoRefresh({companyId: String(company_id), userId: String(id)})
    if (data?.access_token && whose === authModel.state.userInfos.id) authModel.setUserInfo(data as LegacyUserInfo)
  },
}
