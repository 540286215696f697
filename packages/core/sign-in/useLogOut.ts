import {authModel} from '@tamo/core/session'
import {on} from '@tamo/phone/events'
import {useEffect} from 'react'

let listening = false

/** Signs the person out whenever any part of the app announces "logOut", for as long as the app runs. */
export function useLogOut() {
  useEffect(() => {
    if (listening) return
    listening = true
    on('logOut', () => authModel.logout())
  }, [])
}
