import {authModel} from '@tamo/core/session'
import {hostStore, useHomeListStore, useWorkbenchStore} from '@tamo/core/stores'
import {on} from '@tamo/phone/events'
import {useEffect} from 'react'

let listening = false

function signOutNow() {
  authModel.logout()
  authModel.setUserInfo({})
  authModel.setUserInfos({})
  authModel.setIsLoggedIn(false)
  authModel.setStorehouseList([])
  authModel.setDefaulStorehousId(null)
  useHomeListStore.getState().setStoreList([])
  hostStore.getState().setStoreList([])
  useWorkbenchStore.getState().resetStore()
}

/** Signs the person out whenever any part of the app announces "logOut", for as long as the app runs. */
export function useLogOut() {
  useEffect(() => {
    if (listening) return
    listening = true
    on('logOut', signOutNow)
  }, [])
}
