import {BuildConfig, EnvironmentConfig} from '@tamo/core/settings'

type Id = number | string

/** What is sent to prove a password. The password tab of the sign-in form may hold any of these fields. */
export type PasswordProof = {username?: string; password?: string}

/** What is sent to prove an account that was chosen from a list: the ticket came with the list. */
type TicketProof = {auth_ticket?: string; account_id?: Id; account?: string; user_id?: Id; store_id?: Id}

/** Whom to sign in, and their proof: a password for "idaas_password", else a ticket. */
export type SignInItem = PasswordProof &
  TicketProof & {
    loginType?: 'idaas_password' | 'idaas_phone' | 'idaas_onePass'
    company_id?: Id
    /** Tab of the sign-in form that the item came from. */
    curTab?: string
  }

/** How the app proves itself to the identity service. */
export const appProof = () => ({client_id: 'erp', client_secret: BuildConfig.CLIENT_SECRET})

/** A field that is missing here is an error of types. */
type Sent<Proof> = Record<keyof Proof, unknown>

const passwordProof = ({username, account, password}: SignInItem): Sent<PasswordProof> => ({
  password,
  username: username || account,
})

const ticketProof = ({auth_ticket, account_id, account, user_id, store_id}: SignInItem): Sent<TicketProof> => ({
  auth_ticket,
  account_id,
  account,
  user_id,
  store_id,
})

/** The form for which the identity service issues `authorization` and `refreshToken`. */
export function tokenRequest(item: SignInItem) {
  const byPassword = item.loginType === 'idaas_password'
  return {
    grant_type: byPassword ? 'password' : 'auth_ticket',
    ...appProof(),
    login_source: 'APP',
    company_id: item.company_id,
    app_version: EnvironmentConfig.appVersion,
    ...(byPassword ? passwordProof(item) : {auth_state: 'auth_ticket', ...ticketProof(item)}),
  }
}

/** The same form once they have run out. */
export const renewalRequest = (refresh_token: string, company_id?: Id) => ({
  grant_type: 'refresh_token',
  ...appProof(),
  refresh_token,
  login_source: 'APP',
  company_id,
})
