import {Loading} from '@tamo/common/components/Loading'
import type {StoreIdsParams} from '@tamo/common/widgets/TamoSelectStore'
import {rootNavigation} from '@tamo/core/navigation'
import {failureOf, tellOnce} from '@tamo/core/requests'
import {findSwitchableStores, switchUserStore} from '@tamo/core/requests/endpoints'
import {authModel, roleAuth, type StoreRecord, signInNumber, type UserProfile} from '@tamo/core/session'
import {jsonStorage} from '@tamo/core/storage'
import {bmsModal, hostStore, useHomeListStore, useRefreshStore} from '@tamo/core/stores'
import {emit, on} from '@tamo/phone/events'
import {showToast} from '@tamo/theme/floating'

/** The sign-in whose switch is on its way. */
let switching: number | undefined

function takeProfile(profile: UserProfile) {
  // The service doesn't know how the person signed in.
  const userInfos = {...profile, isTemporarily: authModel.state.userInfos.isTemporarily}
  authModel.setUserInfos(userInfos)
  authModel.setSystem(roleAuth(userInfos))
  bmsModal.getState().setUserInfos(userInfos)
}

function rebuildHome() {
  useHomeListStore.getState().setStoreList([])
  hostStore.getState().setStoreList([])
  useRefreshStore.getState().setHomeRefresh()
  emit('DepartDocumenRefresh')
}

/** Nothing of the other store is kept unless the service has moved the person there. */
export async function switchStore(store: StoreRecord) {
  const signIn = signInNumber()
  const isPresent = () => signIn === signInNumber()
  switching = signIn
  Loading.show()
  // The reply to any other request takes the overlay away, and the home asks as soon as it is in sight again.
  const unlock = on('loadingOverlay', () => isPresent() && Loading.show())
  try {
    const reply = await switchUserStore({id: store.id})
    const profile = reply.code === 0 && reply.data?.id !== undefined ? reply.data : undefined
    if (profile && isPresent()) {
      // Before the profile: the old home would ask for everything of the new store while this is written.
      await jsonStorage.setItem('currentSelectedStore', store).catch(error => console.warn('store not kept', error))
    }
    if (!isPresent()) return
    if (profile) takeProfile(profile)
    else tellOnce(failureOf(reply))
    rebuildHome()
  } catch (error) {
    // On the home the client says nothing about a missing network.
    if (isPresent()) tellOnce(error)
  } finally {
    if (switching === signIn) switching = undefined
    unlock()
    Loading.hide()
  }
}

export function chooseStore() {
  if (switching === signInNumber()) return
  const {access_token, store} = authModel.state.userInfos
  if (typeof access_token === 'string' && access_token.length <= 6) return showToast('无操作权限')
  rootNavigation.navigate('RemoteAppBase.DeprecatedSelectStoreH5', {
    isMultiple: false,
    postUrl: findSwitchableStores.path,
    storeIds: store ? [store.id] : [],
    onSelect: ({list: [chosen]}) => chosen && switchStore(chosen),
  } satisfies StoreIdsParams)
}
