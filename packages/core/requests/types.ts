import type {AuthState} from '@tamo/core/session'

/** Every reply of the back end. `code` 0 is success; the legacy back end writes it as the text "0". */
export type ApiEnvelope<T = unknown> = {code: number; msg?: string; data: T}

/** How a list is sorted; an empty direction: not at all. */
export type SortOrder = {direction?: 'DESC' | 'ASC' | ''; property?: string}

export type IdentityTokens = {token_type: string; access_token: string; refresh_token?: string}

export type RequestOptions = {
  /** Milliseconds; 0 or none: the limit that belongs to the path. */
  timeout?: number
  /** Nothing is shown to the person about this request, whatever comes of it. */
  isHiddenMsg?: boolean
  /** No loading overlay, even for a path that writes. */
  hideLoading?: boolean
  /**
   * The caller shows a failure in its own place: no toast, no page about the network. "refusals": it does so only for what
   * the service has refused.
   */
  callerTells?: boolean | 'refusals'
  /** The service writes success as the number 0 or as the text "0". */
  zeroAsText?: boolean
  /** Asks for a sign-in that is still under way. Whatever the answer, the present one is neither renewed nor ended. */
  asker?: Asker
}

/** Whose tokens and ids a request carries. */
export type Asker = Pick<AuthState, 'authorization' | 'accessToken' | 'userInfos'>

export type Call = {
  path: string
  body: object
  options: RequestOptions
  /** Sent a second time after the tokens were renewed. */
  resent?: boolean
}

/** A call on its way, with the sign-in that it was made under. */
export type SentCall = Call & {signIn: number; asker: Asker}
