import type {Given, GivenRecord} from '@tamo/theme/entries'
import type {SignInItem} from './tokenRequest'
import type {UserProfile} from './types'

/** What stands between a correct password and a signed-in person, or the service's refusal. */
export type SignInHandOff =
  | {verifyStatus: 'verify'}
  | {verifyStatus: 'reset_passwrod'; login_token?: string; type?: 'idaas'}
  | {verifyStatus?: undefined; login_token?: undefined; type?: undefined; code: number; msg?: string; data?: unknown}

type Done = () => unknown
type CallOptions = {timeout?: number; isHiddenMsg?: boolean; hideLoading?: boolean}

/** The operations that talk to the services. They stand one floor up, in the room `sign-in`, which adds them. */
export type SignInOperations = {
  onePassIdaasLogin(
    item: Given<SignInItem>,
    done?: Done,
    onResult?: (result: SignInHandOff) => void,
    options?: CallOptions,
  ): Promise<void>
  getUserProfile(
    done?: Done,
    onResult?: (result: SignInHandOff) => void,
    item?: Given<Pick<SignInItem, 'company_id' | 'curTab'>>,
  ): Promise<boolean>
  accountChange(account?: GivenRecord, done?: Done): Promise<void>
  onLogin(account: string, companyId?: number | string, accessToken?: string, key?: string, done?: Done): Promise<void>
  onSend(account: string): Promise<void>
  reSend(): Promise<void>
  refreshUserInfo(user: Pick<UserProfile, 'company_id' | 'id'>): Promise<void>
}
