import {authModel} from '@tamo/core/session'
import {BuildConfig, settings} from '@tamo/core/settings'
import {whichPhone} from '@tamo/phone/device'
import {type OneTapEvent, oneTap} from '@tamo/phone/one-tap'
import {showToast} from '@tamo/theme/floating'
import {useEffect, useState} from 'react'
import {onePassLogin} from './onePassLogin'

const success = 600000
/** After these the person may try again on the carrier's page. */
const pageStaysOpen = [700006, 700007, 700009]

// Several screens listen at once; one of them takes the token.
let signingIn = false

function takeToken({code, token}: OneTapEvent) {
  if (Number(code) !== success || !token || signingIn) return
  signingIn = true
  onePassLogin(token, () => {
    oneTap.hideLoginLoading()
    oneTap.quitLoginPage()
    signingIn = false
  })
}

function takeFailure({code}: OneTapEvent) {
  if (!pageStaysOpen.includes(Number(code))) oneTap.quitLoginPage()
}

let stopWaiting = () => {}

/** The carrier's page lies over the app, also over that of somebody who comes in another way. */
function quitAtSignIn() {
  stopWaiting()
  stopWaiting = authModel.subscribe(({isLoggedIn}) => {
    if (!isLoggedIn) return
    stopWaiting()
    oneTap.quitLoginPage()
  })
}

/** An error that leaves a listener of the native kit would end the app. */
const safely = (take: (event: OneTapEvent) => void) => (event: OneTapEvent) => {
  try {
    take(event)
  } catch (error) {
    console.warn('one-tap event:', (error as Error).message)
  }
}

/** Signs in with the phone's own number, on the carrier's page that `init` opens. */
export function useAliOnepass(wait = false) {
  const [waitOnepass, setWaitOnepass] = useState(wait)

  useEffect(() => {
    const {onTokenSuccess, onTokenFailed} = oneTap.EVENTS
    const subscriptions = [
      oneTap.addListener(onTokenSuccess, safely(takeToken)),
      oneTap.addListener(onTokenFailed, safely(takeFailure)),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])

  async function init() {
    try {
      const key = settings.oneTapKeys[BuildConfig.ENV]?.[whichPhone()]
      if (!key) throw new Error(`no key for ${BuildConfig.ENV}`)
      await oneTap.init(key)
      const available = await oneTap.checkEnvAvailable()
      await oneTap.getOperatorType()
      if (authModel.isLoggedIn) return
      if (!available) return showToast('当前网络环境不支持一键登录，请使用其他登录方式')
      await oneTap.prefetch()
      await oneTap.getOperatorType()
      // Only who gets as far as the carrier's page needs its looks.
      const {oneTapPage} = await import('./oneTapPage')
      await oneTap.setUIConfig(oneTapPage())
      if (authModel.isLoggedIn) return
      quitAtSignIn()
      await oneTap.onePass()
      // What was still opening may not have heard.
      if (authModel.isLoggedIn) oneTap.quitLoginPage()
    } catch (error) {
      console.warn('one-tap sign-in:', (error as Error).message)
    }
    setWaitOnepass(true)
  }

  return {waitOnepass, init}
}
