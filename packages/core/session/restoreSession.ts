import {endUnfinishedSignIn} from './change'
import {authStore, restorePassword} from './store'

/** Brings the last sign-in back; to be awaited before the first screen. */
export async function restoreSession() {
  await authStore.persist.rehydrate()
  endUnfinishedSignIn()
  await restorePassword()
}
