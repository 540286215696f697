import {createDrawerNavigator, useDrawerStatus} from '@react-navigation/drawer'
import {useIsFocused} from '@react-navigation/native'
import {Mine} from '@tamo/business-base/screens/profile'
import {useChanges} from '@tamo/core/hooks'
import {useRefreshStore} from '@tamo/core/stores'
import {emit} from '@tamo/phone/events'
import {Boundary} from '@tamo/theme/boundary'
import {useIsAsked, useSecondTap} from '@tamo/theme/floating'
import {type ReactNode, useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useRenewals} from '../start/signInCheck'
import {wayOut} from '../wayOut'
import {HomeTabs} from './HomeTabs'

const Drawer = createDrawerNavigator()

/** The profile page refreshes whenever it comes into sight, also from beneath a page that it has opened. */
function TellOpened() {
  const isOpen = useDrawerStatus() === 'open'
  const isOnTop = useIsFocused()
  const inSight = isOpen && isOnTop
  useEffect(() => {
    if (inSight) emit('DrawerOpened')
  }, [inSight])
  return null
}

/** A renewed sign-in may have other rights, and so another home. That waits until nothing lies over this one. */
function BeginAnew() {
  const isOld = useChanges(useRenewals()) > 0
  const isClosed = useDrawerStatus() === 'closed'
  const isOnTop = useIsFocused()
  const isAsked = useIsAsked()
  const isDue = isOld && isClosed && isOnTop && !isAsked
  useEffect(() => {
    if (isDue) useRefreshStore.getState().setHomeRefresh()
  }, [isDue])
  return null
}

/** What has slid out of sight is out of reach for Tab and for screen readers too. */
function InSight({when, children}: {when: 'open' | 'closed'; children: ReactNode}) {
  const away = useDrawerStatus() !== when
  useSecondTap(when === 'open' && !away)
  return (
    <View style={styles.side} aria-hidden={away} {...{inert: away}}>
      {children}
    </View>
  )
}

export const DrawerNavigator = () => (
  <Drawer.Navigator
    initialRouteName="Home"
    drawerContent={() => (
      <InSight when="open">
        <Boundary fallback={wayOut}>
          <Mine />
        </Boundary>
        <TellOpened />
        <BeginAnew />
      </InSight>
    )}
    screenLayout={({children}) => <InSight when="closed">{children}</InSight>}
    screenOptions={{
      headerShown: false,
      drawerType: 'slide',
      drawerStyle: {width: '87.46%'},
      overlayAccessibilityLabel: '关闭侧栏',
    }}
  >
    {/* Named like the screen around it, in spite of the warning: that one is opened, this one is the current route. */}
    <Drawer.Screen name="Home" component={HomeTabs} />
  </Drawer.Navigator>
)

export const RightDrawerScreen = () => <DrawerNavigator />

const styles = StyleSheet.create({side: {flex: 1}})
