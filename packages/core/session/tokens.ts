/** Tokens of the session itself, as nobody has them. Who issues each, and which header carries it: */
export const noTokens = {
  /** The identity service. Header "Authorization", whole: it begins with "Bearer". */
  authorization: '',
  /** The identity service. No header: it is traded for a new pair when a service refuses `authorization`. */
  refreshToken: '',
  /** The account service: the profile's `access_token`. Header "Access-Token" while no profile is held. */
  accessToken: '',
}

export type HeldTokens = typeof noTokens

/** Those that the identity service issues, all at once. */
export type IssuedTokens = Omit<HeldTokens, 'accessToken'>

/** Tokens in `userInfos`, the profile. Who issues each, and which header carries it: */
export type ProfileTokens = {
  /** The account service. Header "Access-Token"; web pages and native screens get it as their token. */
  access_token?: string
  /** The account service. No header: it is traded for a new pair when the sign-in is more than five days old. */
  refresh_token?: string
  /** The account service. Header "Authorization" of the legacy back end, where `authorization` is empty. */
  old_access_token?: string
  /** The account service: `access_token` once more, since its last renewal. No header. */
  token?: string
}
