import {useRemoteBottomStore} from '@tamo/remote/containers'
import type {ComponentType} from 'react'

// The page keeps clear of the phone's bottom edge by itself.
useRemoteBottomStore.getState().setRemoteIsBottom('RemoteAppBase.HelpPage', false)

/** The app's own help page. */
export default function HelpPage() {
  const Page = __TAMO_COMPONENT__.HelpPage as ComponentType
  return <Page />
}
