import type {DeliveryTerms} from '@tamo/core/dates'

export type Authority = {id: number | string; name?: string; path: string; action: string; app_type: string}

export type StoreRecord = {
  id: number | string
  store_name?: string
  enable_delivery_center?: boolean
  enable_organization?: boolean
}

export type UserType = 'USER' | 'CLIENT' | 'SUPPLIER'

/** The signed-in person as the profile service tells it, plus `isTemporarily`; an empty record: nobody. */
export type UserProfile = {
  id?: number | string
  name?: string
  tel?: string
  account?: string
  company_id?: number | string
  company_name?: string
  store?: StoreRecord
  store_id?: number | string
  store_name?: string
  query_stores?: StoreRecord[]
  upstream_store?: StoreRecord
  org_id?: number | string
  org_ids?: Array<number | string>
  authorities?: Authority[]
  access_token?: string
  old_access_token?: string
  refresh_token?: string
  token?: string
  supplier?: {id: number | string}
  client?: {id: number | string}
  user_type?: UserType
  login_type?: string
  business_dept?: string
  customer_service_account?: boolean
  customer_service_tel?: string
  need_reset_pwd?: boolean
  inner_user?: boolean
  position_id?: number | string
  hrs_user_id?: number | string
  avatar_url?: string
  center_id?: number | string
  /** Signed in with an authorisation code: may not switch account. */
  isTemporarily?: boolean
}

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

export type AuthState = {
  isFirstLogin: boolean
  isLoggedIn: boolean
  showPassword: boolean
  isValidPassword: boolean
  isModalVisible: boolean
  isValidCode: boolean
  isLoading: boolean
  isSend: boolean
  seconds: number
  timer: ReturnType<typeof setTimeout> | -1
  rememberPasswordFlag: boolean
  mobile: string
  account: string
  password: string
  code: string
  company_id: string
  isDisabled: boolean
  license: string
  userInfo: LegacyUserInfo
  userInfos: UserProfile
  system: string
  tel: string
  phoneCode: string
  cCode: string
  loginMethod: LoginMethod
  voiceState: boolean
  fontState: boolean
  storehouseList: unknown[]
  default_storehouse: unknown
  authorization: string
  refreshToken: string
  accessToken: string
}
