import {settings} from '@tamo/core/settings'
import {credentials} from '@tamo/phone/credentials'
import {keyValueStore} from '@tamo/phone/key-value'
import {createJSONStorage, persist} from 'zustand/middleware'
import {createStore} from 'zustand/vanilla'
import {readingFields} from '../utilities/storeFields'
import {readProfile} from './readProfile'
import type {AuthState} from './types'

const start: AuthState = {
  authorization: '',
  refreshToken: '',
  accessToken: '',

  isLoggedIn: false,
  isLoading: false,
  userInfos: {},
  userInfo: {},
  system: 'ERP',
  loginMethod: 'code',
  storehouseList: [],
  default_storehouse: null,

  voiceState: true,
  fontState: false,

  license: '',
  company_id: '',
  account: '',
  password: '',
  rememberPasswordFlag: true,
  showPassword: false,
  isFirstLogin: true,
  isValidPassword: false,
  isDisabled: true,
  tel: settings.reviewTel,
  mobile: '',
  code: '',
  phoneCode: '',
  cCode: '',
  isValidCode: false,
  isModalVisible: false,
  isSend: false,
  seconds: 10,
  timer: -1,
}

const kept = persist(() => start, {
  name: 'tamo_app',
  version: 1,
  storage: createJSONStorage(() => ({
    ...keyValueStore,
    setItem: (name, text) =>
      keyValueStore.setItem(name, text).catch(error => console.warn('the sign-in was not stored', error)),
  })),
  skipHydration: true,
  // Left to itself, a store that can't be read passes for one in which nobody is signed in.
  onRehydrateStorage: () => (_, error) => {
    if (error) throw error
  },
  // A countdown or a sign-in that was under way does not go on after a restart; the password has its own place.
  partialize: ({password, isLoading, isSend, seconds, timer, ...kept}) => kept,
})

export const authStore = createStore(readingFields(kept, {userInfos: readProfile}))

const passwordName = 'password'

authStore.subscribe(({password}, before) => {
  if (password === before.password) return
  const write = password ? credentials.set(passwordName, password) : credentials.remove(passwordName)
  write.catch(() => console.warn('the password could not be kept'))
})

export async function restorePassword() {
  try {
    const password = await credentials.get(passwordName)
    if (password) authStore.setState({password})
  } catch {
    console.warn('the kept password could not be read')
  }
}
