import {settings} from '@tamo/core/settings'
import {credentials} from '@tamo/phone/credentials'
import {keyValueStore} from '@tamo/phone/key-value'
import {type PersistStorage, persist, type StorageValue} from 'zustand/middleware'
import {createStore} from 'zustand/vanilla'
import {readingFields} from '../utilities/storeFields'
import {readProfile} from './readProfile'
import {noTokens} from './tokens'
import type {AuthState} from './types'

const start: AuthState = {
  ...noTokens,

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

type Kept = Omit<AuthState, 'password' | 'isLoading' | 'isSend' | 'seconds' | 'timer'>

let due: StorageValue<Kept> | undefined
let stored: string | null = null

async function write(name: string) {
  const record = due
  due = undefined
  try {
    const text = JSON.stringify(record)
    if (text === stored) return
    stored = text
    await keyValueStore.setItem(name, text)
  } catch (error) {
    stored = null
    console.warn('the sign-in was not stored', error)
  }
}

/** The record is long: it is written once for all that a step changes, and only when it says something new. */
const storage: PersistStorage<Kept> = {
  async getItem(name) {
    stored = await keyValueStore.getItem(name)
    return JSON.parse(stored ?? 'null')
  },
  setItem(name, record) {
    if (!due) queueMicrotask(() => write(name))
    due = record
  },
  removeItem: keyValueStore.removeItem,
}

const kept = persist(() => start, {
  name: 'tamo_app',
  version: 1,
  storage,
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
