import {authModel} from '@tamo/core/session'
import {network} from '@tamo/phone/network'
import {onNetworkReturn} from '@tamo/phone/network/onNetworkReturn'
import {underCheck} from '@tamo/remote/versions'
import {packageConfig} from './checks'
import {TamoUpdate} from './TamoUpdate'

let stopWaiting: (() => void) | undefined

async function check() {
  stopWaiting?.()
  stopWaiting = undefined
  try {
    const {config} = await packageConfig()
    if (config.checkAfterLogin && !authModel.isLoggedIn) return
    await TamoUpdate.triggerCheckUpdate(false, false, 'noDialog')
  } catch (error) {
    console.warn('triggerCheckNaviUpdate error:', error)
  }
  // Widgets whose application isn't on the phone yet would stay away until the next start.
  if (!(await network.isConnected())) stopWaiting ??= onNetworkReturn(checkAtStart)
}

/** The quiet check of the app's start and of every sign-in and sign-out. */
export const checkAtStart = (): Promise<void> => underCheck(check())
