/*
 * Ties the services of a signed-in session to the component that calls the hook. Most start once
 * when it mounts, while receiving scans starts again each time its screen gains focus. The
 * subscriptions to store choices and to the app's state end when it unmounts. Counting the person,
 * following the app's state and receiving scans do nothing outside Android.
 */
import {useFocusEffect} from '@react-navigation/native'
import {loadTerms} from '@tamo/business-base/store-switch/presentStore'
import {chooseStore} from '@tamo/business-base/store-switch/switchStore'
import {useFlagPLant} from '@tamo/business-base/todos/useFlagPLant'
import {restoreApps} from '@tamo/core/common-apps'
import {prepareRemoteDebugging} from '@tamo/core/remote-debugging'
import {ScreenShotCtr} from '@tamo/core/screenshots'
import {authModel} from '@tamo/core/session'
import {AnalyticsUtil} from '@tamo/phone/analytics'
import {type AppStateName, appState} from '@tamo/phone/app-state'
import {deviceFacts, whichPhone} from '@tamo/phone/device'
import {on} from '@tamo/phone/events'
import {ScanStr} from '@tamo/phone/scan-str'
import {showSystemToast} from '@tamo/phone/system-toast'
import {useEffect} from 'react'
import {useBack} from '../navigation/useBack'

/**
 * Initialisation comes before the sign-in is reported. Without a phone number only the first
 * happens.
 */
function countPerson() {
  if (whichPhone() !== 'android') return
  AnalyticsUtil.UMInit?.()
  const {tel} = authModel.state.userInfos
  if (tel) AnalyticsUtil.profileSignInWithPUID?.(tel)
}

/**
 * The order of the checks matters: the toast is for every Android phone, the scanner calls for one
 * brand only. There, each state but `active` pauses, so `inactive` both shows the toast and
 * pauses.
 */
function followAppState(state: AppStateName) {
  if (whichPhone() !== 'android') return
  if (state === 'inactive') showSystemToast('Orvane已切换到后台运行')
  if (deviceFacts.brand !== 'Honeywell') return
  if (state === 'active') ScanStr.onResume()
  else ScanStr.onPause()
}

/**
 * Kept at module level, because `useFocusEffect` runs again whenever it is given a new function.
 */
function receiveScans() {
  if (whichPhone() === 'android') ScanStr.startBoardcast()
}

/** What runs for as long as somebody is signed in. */
export function useHomeServices() {
  useBack()
  ScreenShotCtr.useScreenShotCtrServer()
  useFlagPLant()
  // A page that goes may have stopped the scanner.
  useFocusEffect(receiveScans)
  // `on` returns what ends the subscription, and the effect hands that back as its cleanup.
  useEffect(() => on('chooseStore', chooseStore), [])
  // `void` keeps the promise from being returned, as React takes an effect's return value for a
  // cleanup.
  useEffect(() => void loadTerms(), [])
  useEffect(() => {
    countPerson()
    restoreApps()
    prepareRemoteDebugging()
    return appState.listen(followAppState)
  }, [])
}
