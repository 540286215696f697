import {authModel} from '@tamo/core/session'
import {useFeishuUrlScheme, useLoginStore, useLogOut} from '@tamo/core/sign-in'
import {jsonStorage, PUSH_BINDING_KEY} from '@tamo/core/storage'
import {afterInteractions} from '@tamo/phone/interactions'
import {pickers} from '@tamo/phone/pickers'
import {screenshotSwitch} from '@tamo/phone/screenshot'
import {useEffect} from 'react'
import {useOneTapStart} from './useOneTapStart'
import {useSignInCheck} from './useSignInCheck'

const LONG_AFTER_START = 20_000

const removeOldShots = () =>
  void pickers.removeOldShots().catch(error => console.warn('old shots were not removed:', error))

/** Loads what makes up for a sign-out without a network. With somebody signed in, the home does. */
async function unbindLast() {
  if (authModel.isLoggedIn || !(await jsonStorage.getItem(PUSH_BINDING_KEY))) return
  await import('@tamo/business-base/push/initPush')
}

/** Everything that the start of the app sets off. True once screens may be shown. */
export function useStart() {
  const isLoggedIn = authModel.use(state => state.isLoggedIn)
  useLogOut()
  useFeishuUrlScheme()
  useOneTapStart()
  useEffect(() => {
    if (isLoggedIn) useLoginStore.getState().resetItems()
  }, [isLoggedIn])
  useEffect(() => {
    // A web page may have left them forbidden before the scripts started anew.
    screenshotSwitch.setScreenShotShouldEnable(true).catch(error => console.warn('the screenshot switch failed', error))
    unbindLast().catch(error => console.warn('the phone may still be bound', error))
    const timer = setTimeout(() => afterInteractions(removeOldShots), LONG_AFTER_START)
    return () => clearTimeout(timer)
  }, [])
  return useSignInCheck()
}
