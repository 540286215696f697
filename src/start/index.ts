import {authModel} from '@tamo/core/session'
import {useFeishuUrlScheme, useLoginStore, useLogOut} from '@tamo/core/sign-in'
import {useEffect} from 'react'
import {checkAtStart} from '../update'
import {useOneTapStart} from './useOneTapStart'
import {useSignInCheck} from './useSignInCheck'

/** Everything that the start of the app sets off. True once screens may be shown. */
export function useStart() {
  const isLoggedIn = authModel.use(state => state.isLoggedIn)
  useLogOut()
  useFeishuUrlScheme()
  useOneTapStart()
  useEffect(() => {
    if (isLoggedIn) useLoginStore.getState().resetItems()
  }, [isLoggedIn])
  const shown = useSignInCheck()
  // biome-ignore lint/correctness/useExhaustiveDependencies: every sign-in and sign-out asks anew
  useEffect(() => void checkAtStart(), [isLoggedIn])
  return shown
}
