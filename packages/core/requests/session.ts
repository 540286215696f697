import {authModel} from '@tamo/core/session'

export type Tokens = {token_type: string; access_token: string; refresh_token: string}

let session = 0
let renewing = false

authModel.subscribe((state, before) => {
  const replaced = state.authorization !== before.authorization && !renewing
  if (replaced || (before.isLoggedIn && !state.isLoggedIn)) session += 1
})

/**
 * Changes with every sign-in and sign-out, but not when the tokens are renewed. A late answer that belongs to an
 * earlier number must not touch the present sign-in.
 */
export const currentSession = () => session

export function keepRenewedTokens({token_type, access_token, refresh_token}: Tokens) {
  renewing = true
  try {
    authModel.setAuthorization(`${token_type} ${access_token}`)
    authModel.setRefreshToken(refresh_token)
  } finally {
    renewing = false
  }
}
