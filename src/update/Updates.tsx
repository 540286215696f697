import {authModel} from '@tamo/core/session'
import {useEffect} from 'react'
import {checkAtStart} from './checkAtStart'
import {TamoUpdate} from './TamoUpdate'

/** The update dialog with the quiet checks that open it. Mounted once by the app's root. */
export function Updates() {
  const isLoggedIn = authModel.use(state => state.isLoggedIn)
  // biome-ignore lint/correctness/useExhaustiveDependencies: every sign-in and sign-out asks anew
  useEffect(() => void checkAtStart(), [isLoggedIn])
  return <TamoUpdate />
}
