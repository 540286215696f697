import type {StoreIdsParams} from '@tamo/common/widgets/TamoSelectStore'
import {rootNavigation} from '@tamo/core/navigation'
import {failureOf, noReply, tellOnce} from '@tamo/core/requests'
import {findSwitchableStores, switchUserStore} from '@tamo/core/requests/endpoints'
import {authModel, type StoreRecord, signInNumber, sleep, useAppLock, whileLocked} from '@tamo/core/session'
import {network} from '@tamo/phone/network'
import {showToast} from '@tamo/theme/floating'
import {
  askForProfile,
  enterStore,
  followLate,
  followRest,
  followSwitch,
  goBy,
  isIn,
  keepNote,
  PAUSE,
  rebuildHome,
  stopFollowing,
} from './presentStore'

/** Nothing of the other store is kept unless the service has moved the person there. */
export const switchStore = (store: StoreRecord) =>
  whileLocked(async () => {
    const signIn = signInNumber()
    const isPresent = () => signIn === signInNumber()
    // What never left the phone leaves nothing to ask about.
    if (!(await network.isConnected())) return tellOnce(noReply())
    const earlier = stopFollowing()
    const note = {store, at: Date.now()}
    // Until the answer is known: the app may be closed before.
    await keepNote(note)
    try {
      const reply = await switchUserStore({id: store.id}, {callerTells: true})
      if (!isPresent()) return
      if (reply.code !== 0) {
        // Some switches are refused and carried out all the same.
        const profile = await askForProfile({isHiddenMsg: true, timeout: 5000})
        if (!isPresent()) return
        const moved = await goBy(profile, store)
        if (!moved || !isIn(store)) tellOnce(failureOf(reply, reply.msg))
        if (!moved) rebuildHome()
        if (!profile) return void followLate(note)
      } else if (reply.data?.id === undefined) throw failureOf(reply)
      else await enterStore(reply.data, store)
    } catch (error) {
      let moved = await followSwitch(store, signIn)
      if (!moved && isPresent()) {
        // The service may still be at it.
        await keepNote({...note, told: true})
        await sleep(PAUSE)
        const profile = await askForProfile()
        moved = isPresent() && (await goBy(profile, store))
      }
      if (!isPresent()) return
      if (!moved) tellOnce(error)
      return followRest(isIn(store) ? undefined : note, earlier)
    }
    if (isPresent()) await followRest(earlier)
  })

export function chooseStore() {
  if (useAppLock.getState().holder) return
  const {access_token, store} = authModel.state.userInfos
  if (typeof access_token === 'string' && access_token.length <= 6) return showToast('无操作权限')
  rootNavigation.navigate('RemoteAppBase.DeprecatedSelectStoreH5', {
    isMultiple: false,
    postUrl: findSwitchableStores.path,
    storeIds: store ? [store.id] : [],
    onSelect: ({list: [chosen]}) => chosen && switchStore(chosen),
  } satisfies StoreIdsParams)
}
