/** Every reply of the back end. `code` 0 is success; the legacy back end writes it as the text "0". */
export type ApiEnvelope<T = unknown> = {code: number; msg?: string; data: T}

export type RequestOptions = {
  /** Milliseconds; 0 or none: the limit that belongs to the path. */
  timeout?: number
  /** Nothing is shown to the person about this request, whatever comes of it. */
  isHiddenMsg?: boolean
  /** No loading overlay, even for a path that writes. */
  hideLoading?: boolean
}

export type Call = {
  path: string
  body: object
  options: RequestOptions
  /** Sent a second time after the tokens were renewed. */
  resent?: boolean
}

/** A call on its way, with the sign-in that it was made under. */
export type SentCall = Call & {session: number; authorization: string}
