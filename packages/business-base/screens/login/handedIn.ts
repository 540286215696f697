import {StackActions} from '@react-navigation/native'
import {navigationRef} from '@tamo/core/navigation'
import {useLoginStore} from '@tamo/core/sign-in'
import {offerKnob} from '@tamo/phone/simulator'
import {useEffect} from 'react'

let waiting = false

/** Fills the form in, agreement included, as if the person had done it. */
offerKnob('signIn', (company_id: string, account: string, pwd: string) => {
  if (navigationRef.current?.canGoBack()) navigationRef.current.dispatch(StackActions.popToTop())
  waiting = true
  useLoginStore.getState().resetItems()
  useLoginStore.getState().setParams({company_id, account, pwd}, '2')
  useLoginStore.setState({curTab: '2', agreement: true})
})

/** Sends the form once it shows what was filled in. */
export function useHandedIn(submit: () => void) {
  useEffect(() => {
    if (!waiting) return
    waiting = false
    submit()
  })
}
