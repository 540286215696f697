import {authModel} from '@tamo/core/session'

let session = 0

// Anybody may renew the tokens, remote applications too; only a sign-in and a sign-out begin or end an authorization.
authModel.subscribe((state, before) => {
  const begunOrEnded = !state.authorization !== !before.authorization
  if (begunOrEnded || (before.isLoggedIn && !state.isLoggedIn)) session += 1
})

/**
 * Changes with every sign-in and sign-out, but not when the tokens are renewed. A late answer that belongs to an
 * earlier number must not touch the present sign-in.
 */
export const currentSession = () => session
