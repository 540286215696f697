import {authModel, signInNumber} from '@tamo/core/session'
import {on} from '@tamo/phone/events'
import {systemWindows} from '@tamo/phone/system-windows'
import {useEffect} from 'react'

let listening = false

/** Signs the person out whenever any part of the app announces "logOut", for as long as the app runs. */
export function useLogOut() {
  useEffect(() => {
    if (listening) return
    listening = true
    on('logOut', told => {
      const signIn = signInNumber()
      systemWindows.afterwards(() => {
        if (signIn === signInNumber()) authModel.logout(undefined, {keepsDrafts: told?.keepsDrafts})
      })
    })
  }, [])
}
