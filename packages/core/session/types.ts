import type {DeliveryTerms} from '@tamo/core/dates'
import type {GivenValue} from '@tamo/theme/entries'
import type {HeldTokens, ProfileTokens} from './tokens'

export type Authority = {id: number | string; name?: string; path: string; action: string; app_type: string}

export type StoreRecord = {
  id: number | string
  store_name?: string
  enable_delivery_center?: boolean
  enable_organization?: boolean
}

export type UserType = 'USER' | 'CLIENT' | 'SUPPLIER'

type Workplace = {
  company_id?: number | string
  company_name?: string
  store?: StoreRecord
  /** The store again, in the form from before `store`. */
  store_id?: number | string
  store_name?: string
  /** Stores that the person may ask about. */
  query_stores?: StoreRecord[]
  upstream_store?: StoreRecord
  org_id?: number | string
  org_ids?: Array<number | string>
  business_dept?: string
  position_id?: number | string
  center_id?: number | string
}

type Rights = {
  authorities?: Authority[]
  user_type?: UserType
  /** Only suppliers have one. */
  supplier?: {id: number | string}
  client?: {id: number | string}
  inner_user?: boolean
  /** Signed in with an authorisation code: may not switch account. */
  isTemporarily?: boolean
}

/** What the person may still owe after a correct password. */
type PendingSteps = {
  need_reset_pwd?: boolean
  /** An account of the customer service needs a phone of its own, `customer_service_tel`. */
  customer_service_account?: boolean
  customer_service_tel?: string
}

/** The signed-in person as the account service tells it, plus `isTemporarily`; an empty record: nobody. */
export type UserProfile = {
  id?: number | string
  name?: string
  tel?: string
  account?: string
  login_type?: string
  hrs_user_id?: number | string
  avatar_url?: string
} & ProfileTokens &
  Workplace &
  Rights &
  PendingSteps

export type LegacyUserInfo = {
  name?: string
  dept_name?: string
  user_type_desc?: string
  store_info?: DeliveryTerms & {id?: number | string; name?: string}
  /** Who has them may not look beyond the own stores. */
  region_ids?: Array<number | string>
}

/** Stored under "loginInfo"; the empty text while a check or a reset of the password is pending. */
export type LoginInfoRecord = {loginTime: string; refresh_token: string}

export type LoginMethod = 'phone' | 'code' | 'authorizationCode'

type Person = {
  isLoggedIn: boolean
  /** A sign-in is under way. */
  isLoading: boolean
  userInfos: UserProfile
  /** The same person as the legacy back end knows them. */
  userInfo: LegacyUserInfo
  /** Business system that the home page and the workbench start with. */
  system: string
  loginMethod: LoginMethod
  /** Those of the present store, and the one to begin with. */
  storehouseList: GivenValue[]
  default_storehouse: GivenValue
}

/** Voice prompts and large type. */
type PersonSettings = {voiceState: boolean; fontState: boolean}

/**
 * The sign-in form from before `useLoginStore`, which stays for remote applications. The host only takes `company_id`,
 * `account` and `password` from it, where a password has to be changed.
 */
type OldForm = {
  license: string
  company_id: string
  account: string
  password: string
  rememberPasswordFlag: boolean
  showPassword: boolean
  isFirstLogin: boolean
  isValidPassword: boolean
  isDisabled: boolean
  tel: string
  mobile: string
  code: string
  phoneCode: string
  cCode: string
  isValidCode: boolean
  isModalVisible: boolean
  /** The countdown to the next code. */
  isSend: boolean
  seconds: number
  timer: ReturnType<typeof setTimeout> | -1
}

/** The session as the phone stores it and remote applications read it: one flat record, whose names must stay. */
export type AuthState = HeldTokens & Person & PersonSettings & OldForm
