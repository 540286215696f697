import {authModel} from '@tamo/core/session'
import {underCheck} from '@tamo/remote/versions'
import {packageConfig} from './checks'
import {TamoUpdate} from './TamoUpdate'

async function check() {
  try {
    const {config} = await packageConfig()
    if (config.checkAfterLogin && !authModel.isLoggedIn) return
    await TamoUpdate.triggerCheckUpdate(false, false, 'noDialog')
  } catch (error) {
    console.warn('triggerCheckNaviUpdate error:', error)
  }
}

/** The quiet check of the app's start and of every sign-in and sign-out. */
export const checkAtStart = () => underCheck(check())
