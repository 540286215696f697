/*
 * Asks for the location permissions at the start and puts the phone's place into the system store.
 * iOS goes straight to locating; Android first fetches the app's configuration, which may name
 * users to be handled silently. Each wait may outlast the sign-in, so the flow compares sign-in
 * numbers before it prompts. Errors in prompting or locating are logged, not passed on.
 */
import {authModel, signInNumber} from '@tamo/core/session'
import {TAMOStorage} from '@tamo/core/storage'
import {getSystemStore} from '@tamo/core/stores'
import {whichPhone} from '@tamo/phone/device'
import {permissions} from '@tamo/phone/permissions'
import {android} from '@tamo/phone/permissions/named'
import {updateApi} from '@tamo/remote/update-api'
import {getLocationInfo} from './getLocationInfo'

export {getLocationInfo, type LocationInfo} from './getLocationInfo'

const COUNT_KEY = 'countRequest'

/**
 * Asks one by one, so a permission that fails does not keep the next from being asked for.
 */
async function getUserPositionAuth(stillThere: () => boolean) {
  const inBackground = permissions.apiLevel() > 23 ? android('ACCESS_BACKGROUND_LOCATION') : []
  for (const permission of [...android('ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'), ...inBackground]) {
    try {
      if ((await permissions.check(permission)) !== 'granted' && stillThere()) await permissions.request(permission)
    } catch (error) {
      console.log('requestPermissions: [ERROR] =>', error)
    }
  }
}

/**
 * Reading happens before storing, so a failure leaves the previous position in place.
 */
async function keepPosition() {
  try {
    const place = await getLocationInfo()
    getSystemStore().getState().setPosition(place)
  } catch (error) {
    console.warn('the position is unreadable', error)
  }
}

async function init() {
  if (whichPhone() === 'ios') return keepPosition()
  const signIn = signInNumber()
  const stillThere = () => signIn === signInNumber()
  const config = await updateApi.requestApkConfig()
  // Without a configuration nobody is asked, and the position stays as it was.
  if (!config || !stillThere()) return
  const silent = config.android?.silentUserIds
  // The app stores' reviewers must not meet a prompt that nothing has explained, nor be asked twice.
  if (Array.isArray(silent) && silent.includes(authModel.state.userInfos.id ?? '')) {
    // A mark from an earlier run means the question was put already: locate without prompting,
    // which gives Beijing if the permission is missing.
    if (await TAMOStorage.getItem(COUNT_KEY)) return keepPosition()
    const allowed = await globalThis.PermissionManager.requestPermission('location')
    if (!stillThere()) return
    // Stored before the answer is looked at, so a refusal also counts as asked.
    TAMOStorage.setItem(COUNT_KEY, 1)
    if (!allowed) return
  }
  // Not awaited, so `init` resolves before the prompts are answered and the position arrives
  // later. Refusing does not prevent locating, which then gives Beijing.
  getUserPositionAuth(stillThere).then(keepPosition)
}

/** `init` asks for the permission and leaves the phone's place in the system store. */
export const useGetLocationInfo = () => ({init})

export default useGetLocationInfo
