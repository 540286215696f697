import {createDrawerNavigator, useDrawerStatus} from '@react-navigation/drawer'
import {Mine, updates} from '@tamo/business-base/screens/profile'
import {emit} from '@tamo/phone/events'
import {Boundary} from '@tamo/theme/boundary'
import {useSecondTap} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {TamoUpdate} from '../update'
import {wayOut} from '../wayOut'
import {HomeTabs} from './HomeTabs'

updates.checkUpdateForRedDot = TamoUpdate.checkUpdateForRedDot

const Drawer = createDrawerNavigator()

type StateEvent = {data: {state?: {history?: {type: string}[]}}}

/** The profile page refreshes whenever it comes into sight. */
function tellOpened({data}: StateEvent) {
  if (data.state?.history?.some(({type}) => type === 'drawer')) emit('DrawerOpened')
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
      </InSight>
    )}
    screenLayout={({children}) => <InSight when="closed">{children}</InSight>}
    screenListeners={{state: event => tellOpened(event as StateEvent)}}
    screenOptions={{
      headerShown: false,
      drawerType: 'slide',
      drawerStyle: {width: '87.46%'},
      overlayAccessibilityLabel: '关闭侧栏',
    }}
  >
    <Drawer.Screen name="Home" component={HomeTabs} />
  </Drawer.Navigator>
)

export const RightDrawerScreen = () => <DrawerNavigator />

const styles = StyleSheet.create({side: {flex: 1}})
