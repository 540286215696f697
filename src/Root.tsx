/*
 * Builds the outermost layers of the app: theme, safe area, keyboard handling and the hosts for
 * dialogs and floating content. The app and its updates wait until the last sign-in has been
 * restored, while the loading overlay and the tips are mounted from the start. Boundaries separate
 * the parts, so that an error in one of them leaves its siblings standing.
 */
import {TamoAllTips} from '@tamo/business-base/screens/contract-gate'
import {Loading} from '@tamo/common/components/Loading'
import {later} from '@tamo/core/navigation'
import {restoreSession} from '@tamo/core/session'
import {signInDialogs} from '@tamo/core/sign-in'
import {useSystemStore} from '@tamo/core/stores'
import {emit} from '@tamo/phone/events'
import {hearFaults} from '@tamo/phone/faults'
import {orientation} from '@tamo/phone/orientation'
import {StatusBarGround} from '@tamo/phone/status-bar'
import {TamoAppProvider, type ThemeName, themeObject} from '@tamo/tamo/theme'
import {AboveKeyboard} from '@tamo/theme/above-keyboard'
import {Boundary} from '@tamo/theme/boundary'
import {FloatingHost} from '@tamo/theme/floating'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {App} from './App'
import {wayOut} from './wayOut'

const Updates = later(() => import('./update').then(module => module.Updates))

// Set while the module loads, and so before restoreSession, which runs in an effect, could lead to
// a sign-in.
signInDialogs.checkContracts = TamoAllTips.getIsNeedDialog

/** The first screen depends on who is signed in, and a link may sign them out, so the last sign-in comes back first. */
function useRestoredSession() {
  // Goes from false to true once and never back.
  const [restored, setRestored] = useState(false)
  useEffect(() => {
    // A failed restore is logged and still ends the wait. Without the finally, the app would stay
    // empty for good.
    restoreSession()
      .catch(error => console.error('the last sign-in could not be restored', error))
      .finally(() => setRestored(true))
  }, [])
  return restored
}

function Everything() {
  const restored = useRestoredSession()
  useEffect(() => orientation.toPortrait(), [])
  // Only now: an app that has nothing to show yet may end.
  useEffect(() => hearFaults(error => emit('fault', error)), [])
  // The name comes from the store, so a change of theme draws everything below anew with the
  // matching theme object.
  const themeName = useSystemStore(state => state.themeName)
  return (
    <AboveKeyboard>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <TamoAppProvider value={{theme: themeObject[themeName as ThemeName], themeName}}>
          <View style={styles.root}>
            <Boundary fallback={wayOut}>{restored ? <App /> : null}</Boundary>
            <Boundary>
              <Loading />
            </Boundary>
            <Boundary>{restored ? <Updates /> : null}</Boundary>
            <TamoAllTips />
            <FloatingHost />
            <StatusBarGround />
          </View>
        </TamoAppProvider>
      </SafeAreaProvider>
    </AboveKeyboard>
  )
}

/**
 * A boundary can't catch what is thrown by the component that renders it. This outer one is there
 * for errors in Everything itself, in the providers and in the parts that have no boundary of
 * their own.
 */
export const Root = () => (
  <Boundary fallback={wayOut}>
    <Everything />
  </Boundary>
)

const styles = StyleSheet.create({root: {flex: 1}})
