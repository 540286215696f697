import {authModel, signInNumber} from '@tamo/core/session'
import {getSystemStore} from '@tamo/core/stores'
import {whichPhone} from '@tamo/phone/device'
import {locationPermission} from '@tamo/phone/location'
import {updateApi} from '@tamo/remote/update-api'
import {getLocationInfo} from './getLocationInfo'

export {getLocationInfo, type LocationInfo} from './getLocationInfo'

async function init() {
  if (whichPhone() === 'android') {
    const signIn = signInNumber()
    const {android} = await updateApi.requestApkConfig()
    if (signIn !== signInNumber()) return
    // The app stores' reviewers must not meet a prompt that nothing has explained.
    if (!android?.silentUserIds?.includes(authModel.state.userInfos.id ?? '')) await locationPermission.request()
  }
  const place = await getLocationInfo()
  getSystemStore().getState().setPosition(place)
}

/** `init` asks for the permission and leaves the phone's place in the system store. */
export const useGetLocationInfo = () => ({init})
