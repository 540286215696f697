/*
 * Puts one object in front of the auth store: getters and a hook to read it, plain setters for
 * single fields, and methods where a change has consequences, such as the countdown for a code or
 * the remembered password. The state itself lives in the store alone. The operations that talk to
 * the services are missing until `completeModel` adds them. The object is shared through
 * `globalThis`, so that separately loaded applications work on the same sign-in.
 */
import {
  FONT_STATE_KEY,
  jsonStorage,
  USER_ACCOUNT,
  USER_IS_REMEMBER_PASSWORD,
  USER_LICENSE,
  USER_PASSWORD,
  VOICE_STATE_KEY,
} from '@tamo/core/storage'
import {credentials} from '@tamo/phone/credentials'
import type {Given} from '@tamo/theme/entries'
import {subscribing, useStore} from '@tamo/theme/stores'
import {logout} from './change'
import type {SignInOperations} from './operations'
import {roleAuth as readRole} from './roleAuth'
import {authStore} from './store'
import type {AuthState} from './types'

const set = authStore.setState

const setter =
  <K extends keyof AuthState>(field: K) =>
  (value: Given<AuthState[K]>) =>
    set({[field]: value} as Pick<AuthState, K>)

const formIncomplete = ({license, account, password}: AuthState) => !license || !account || !password

const model = {
  name: 'auth',

  get state(): AuthState {
    return authStore.getState()
  },
  get isLoggedIn() {
    return authStore.getState().isLoggedIn
  },
  subscribe: subscribing(authStore),
  /** Reads the model in a screen and draws the screen again when the picked value changes. */
  use: <T>(pick: (state: AuthState) => T): T => useStore(authStore, pick),

  setIsLoggedIn: setter('isLoggedIn'),
  setShowPassword: setter('showPassword'),
  setIsValidPassword: setter('isValidPassword'),
  setIsModalVisible: setter('isModalVisible'),
  setIsFirstLogin: setter('isFirstLogin'),
  setIsDisabled: setter('isDisabled'),
  setIsValidCode: setter('isValidCode'),
  setIsLoading: setter('isLoading'),
  setUserInfo: setter('userInfo'),
  setUserInfos: setter('userInfos'),
  setCode: setter('code'),
  setSystem: setter('system'),
  setCompanyId: setter('company_id'),
  setMobile: setter('mobile'),
  setAccount: setter('account'),
  setPassWord: setter('password'),
  setTel: setter('tel'),
  setPhoneCode: setter('phoneCode'),
  setCCode: setter('cCode'),
  setLoginMethod: setter('loginMethod'),
  setVoiceState: setter('voiceState'),
  setFontState: setter('fontState'),
  setAuthorization: setter('authorization'),
  setRefreshToken: setter('refreshToken'),
  setAccessToken: setter('accessToken'),
  setStorehouseList: setter('storehouseList'),
  setDefaulStorehousId: setter('default_storehouse'),

  onVerify: () => set({isLoggedIn: true}),
  logout,

  // The new value is laid over the state before the check, because the state still holds the old
  // one. `setLicense` and `setPassword` keep `isDisabled` in step with the form; the plain
  // `setAccount` and `setPassWord` leave it alone.
  setLicense(license: string) {
    set(state => ({license, isDisabled: formIncomplete({...state, license})}))
  },
  setPassword(password: string) {
    set(state => ({password, isDisabled: formIncomplete({...state, password})}))
  },

  // The first second is taken off at once: 10 shows as 9, reaches 1 after eight more ticks, and
  // ends nine seconds after the call. Start with at least 2, since the end is recognised by
  // exactly 1.
  setSend(isSend: boolean, seconds: number) {
    set({isSend, seconds})
    if (isSend) model.timerTimeout()
  },
  timerTimeout() {
    set(({seconds}) => ({seconds: seconds - 1}))
    model.setTimer()
  },
  setTimer() {
    // Without this, a second code sent during a countdown would leave two timers counting down
    // together.
    clearTimeout(model.state.timer)
    const timer = setTimeout(() => (model.state.seconds === 1 ? model.clearTimer() : model.timerTimeout()), 1000)
    set({timer})
  },
  clearTimer() {
    clearTimeout(model.state.timer)
    set({timer: -1})
    model.setSend(false, 10)
  },

  async getVoiceState() {
    // Voice counts as on when nothing is stored, whereas the font state below counts as off.
    const voiceState = ((await jsonStorage.getItem(VOICE_STATE_KEY)) ?? true) === true
    set({voiceState})
    return voiceState
  },
  async getFontState() {
    const fontState = Boolean(await jsonStorage.getItem(FONT_STATE_KEY))
    set({fontState})
    return fontState
  },

  // Flips the flag, then stores what fits the new value. The password goes to the credentials,
  // apart from the other fields; switching off removes it, but licence and account are still
  // written.
  async rememberPassword() {
    const {license, account, password, rememberPasswordFlag} = model.state
    const remember = !rememberPasswordFlag
    set({rememberPasswordFlag: remember})
    await Promise.all([
      jsonStorage.setItem(USER_LICENSE, license),
      jsonStorage.setItem(USER_ACCOUNT, account),
      jsonStorage.setItem(USER_IS_REMEMBER_PASSWORD, remember),
      remember ? credentials.set(USER_PASSWORD, password) : credentials.remove(USER_PASSWORD),
    ])
  },
}

export type AuthModel = typeof model & SignInOperations

export const completeModel = (operations: SignInOperations) => void Object.assign(model, operations)

// Remote applications find the model here; one that is already there stays the only one.
globalThis.authModel ??= model as AuthModel
globalThis.roleAuth = readRole

/**
 * Taken from the global and not from `model`, since another application may have put its own there
 * first.
 */
export const authModel = globalThis.authModel
