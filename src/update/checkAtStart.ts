import {authModel} from '@tamo/core/session'
import {network} from '@tamo/phone/network'
import {onNetworkReturn} from '@tamo/phone/network/onNetworkReturn'
import {underCheck} from '@tamo/remote/versions'
import {checkBundleUpdate, foreseeApkUpdate, packageConfig} from './checks'
import {offerRestart, useUpdateStore} from './store'
import {TamoUpdate} from './TamoUpdate'

let stopWaiting: (() => void) | undefined

/** Whoever has put the offer away is left alone. */
const offerOnce = () => {
  if (useUpdateStore.getState().status !== 'BundleRestart') offerRestart()
}

async function look({isWhole}: {isWhole: boolean}) {
  try {
    const {config, isReviewer} = await packageConfig()
    if (config.checkAfterLogin && !authModel.isLoggedIn) return
    if (isWhole) await TamoUpdate.triggerCheckUpdate(false, false, 'noDialog')
    else if (!isReviewer && !(config.skipBundleUpdate && foreseeApkUpdate(config).needUpdate)) {
      await checkBundleUpdate('noDialog', {offer: offerOnce})
    }
  } catch (error) {
    console.warn('triggerCheckNaviUpdate error:', error)
  }
}

async function check() {
  stopWaiting?.()
  stopWaiting = undefined
  let anew = Promise.resolve()
  // What a gap breaks off is fetched at its end. Another whole look would open the installer, or a card that was put
  // away, once more.
  const stop = onNetworkReturn(() => {
    anew = underCheck(anew.then(() => look({isWhole: false})))
  })
  await look({isWhole: true})
  for (let seen: typeof anew | undefined; seen !== anew; ) {
    seen = anew
    await seen
  }
  stop()
  // Widgets whose application isn't on the phone yet would stay away until the next start.
  if (!(await network.isConnected())) stopWaiting ??= onNetworkReturn(checkAtStart)
}

/** The quiet check of the app's start and of every sign-in and sign-out. */
export const checkAtStart = (): Promise<void> => underCheck(check())
