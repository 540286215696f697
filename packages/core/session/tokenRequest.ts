import {BuildConfig, EnvironmentConfig} from '@tamo/core/settings'
import type {Given} from '@tamo/theme/entries'

type Id = number | string

/** What is sent to prove a password. A field that is new here may be set by the password tab of the sign-in form. */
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

/** The types miss whatever field of a proof isn't sent. */
type Sent<Proof> = Record<keyof Proof, unknown>

/** The form for which the identity service issues `authorization` and `refreshToken`. */
export function tokenRequest(item: Given<SignInItem>) {
  const {company_id, account, username, password, auth_ticket, account_id, user_id, store_id} = item
  const byPassword = item.loginType === 'idaas_password'
  const passwordProof: Sent<PasswordProof> = {password, username: username || account}
  const ticketProof: Sent<TicketProof> = {auth_ticket, account_id, account, user_id, store_id}
  return {
    grant_type: byPassword ? 'password' : 'auth_ticket',
    ...appProof(),
    login_source: 'APP',
    company_id,
    app_version: EnvironmentConfig.appVersion,
    ...(byPassword ? passwordProof : {auth_state: 'auth_ticket', ...ticketProof}),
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
