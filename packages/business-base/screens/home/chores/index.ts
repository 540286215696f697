/*
 * Starts what the home page needs in the background: push and then the location, the crash
 * reporter's user, the preloading of bundles, the lists of stores and storehouses, and the two
 * tile numbers. Work for one visit sits in the mount effect, while useFocusRefresh repeats the
 * events and the expiry check at later returns. Failures of push and location are only logged, so
 * they don't stop the rest.
 */
import {useLoad} from '@tamo/core/requests'
import {authModel, signInNumber} from '@tamo/core/session'
import {BuildConfig, EnvironmentConfig} from '@tamo/core/settings'
import {bmsModal} from '@tamo/core/stores'
import {deepCopy} from '@tamo/core/utilities'
import {crashReporter} from '@tamo/phone/crash-reporter'
import {deviceFacts} from '@tamo/phone/device'
import {emit} from '@tamo/phone/events'
import bundlePreloader from '@tamo/remote/preloader'
import {useEffect, useState} from 'react'
import {useGetLocationInfo} from '../../../location'
import {useAliCloudPush} from '../../../push'
import {useStorehouses} from '../../../storehouses'
import {useExpiryWarning, useMonthBills} from './counts'
import {useFocusRefresh} from './useFocusRefresh'
import {useStoreLists} from './useStoreLists'

function tellCrashReporter() {
  const {id, name, tel} = authModel.state.userInfos
  const mobile = tel ?? ''
  crashReporter.setScope({
    tags: {version: EnvironmentConfig.appVersion ?? '', device: deviceFacts.brand, mobile},
    extra: {ENV: BuildConfig.ENV},
    user: {id: String(id ?? ''), username: name ?? '', mobile},
  })
}

/** The work that begins with the home page and draws nothing. */
export function useChores() {
  const {initPush, acceptNotice} = useAliCloudPush()
  // One after the other: each may have the phone ask a question.
  const [pushAsked, setPushAsked] = useState(false)
  const {failed} = useLoad(useGetLocationInfo().init, {}, {enabled: pushAsked})
  useEffect(() => {
    if (failed) console.warn('the phone was not located', failed)
  }, [failed])

  async function initPermissions() {
    // Taken before the wait and compared after it. If the sign-in has changed while push was
    // starting, neither the notices nor the location are asked for on behalf of a person who has
    // gone.
    const signIn = signInNumber()
    // The rejection is caught here, so that a phone without push still goes on to the location.
    await initPush().catch(error => console.warn('the push service did not start', error))
    if (signIn !== signInNumber()) return
    acceptNotice()
    setPushAsked(true)
  }

  useEffect(() => {
    initPermissions().catch(error => console.warn('notifications are not accepted', error))
    // A deep copy, so that a change made to one record doesn't reach the other.
    bmsModal.getState().setUserInfos(deepCopy(authModel.state.userInfos))
    tellCrashReporter()
    const timer = setTimeout(() => bundlePreloader.preloadEssentialApps(), 1000)
    return () => clearTimeout(timer)
  }, [])

  useStoreLists()
  useStorehouses()
  useMonthBills()
  const checkExpiry = useExpiryWarning()
  useFocusRefresh(() => {
    emit('NoticeRefresh')
    emit('MessageRefresh')
    emit('waitHandleRefresh')
    checkExpiry()
  })
}
