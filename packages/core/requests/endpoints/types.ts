export type Id = number | string

export type Phone = {phone_number: string; country_code?: string}

/** An account as the sign-in replies list it; the services send more than is named here. */
export type AccountRecord = {
  id: Id
  account?: string
  company_id?: Id
  company_name?: string
  store_id?: Id
  store_name?: string
  enable_login_account_password?: boolean
  [field: string]: unknown
}

/** The accounts that a proven person may choose from, and the ticket that signs the chosen one in. */
export type AccountChoice = {user?: {accounts?: AccountRecord[]}; auth_ticket: string}

export type OwnAccounts = {account_user_list?: AccountRecord[] | null; auth_ticket?: string; grant_type?: string}

/** As `AccountChoice`, from before the identity service. `login_token` is the "Access-Token" of the sign-in that follows. */
export type LegacyAccountChoice = {account_user_list?: AccountRecord[]; auth_state?: string; login_token?: string}

export type PasswordReply = LegacyAccountChoice & {
  strong_password?: boolean
  enable_pwd_login?: boolean
  need_reset_pwd?: boolean
  tel?: string
}

/** Sign-in with a code sent to the phone. */
export type CodeSignIn = {
  grant_type?: string
  client_id?: string
  client_secret?: string
  login_source: 'APP'
  phone: Phone
  captcha?: string
  loginType?: string
  login_type?: 'SMS_CODE'
  auth_scene?: 'SMS_CODE' | 'FORGET_PASSWORD'
}

export type PhoneCheck = {phone_number: string; auth_scene: 'SMS_CODE' | 'FORGET_PASSWORD'; login_source: 'APP'}

export type PasswordReset = {
  password: string
  captcha: string
  company_id: Id
  phone: Phone
  account?: string
  id?: Id
}

/** One piece of work that waits for the person, as its business system tells it. */
export type WaitHandle = {
  name?: string
  memo?: string
  wait_handle_desc?: string
  count?: number | null
  /** Parameters for the screen that it leads to. */
  condition?: Record<string, unknown>
  state?: unknown
  business_id?: number | string
  id?: number | string
  year_month?: string
}

export type EngineeringWaitHandle = {id: number | string; title: string; content: string; business_id?: number | string}
