import {useNavigation} from '@react-navigation/native'
import {Home} from '@tamo/business-base/screens/home'
import {screensOf} from '@tamo/core/navigation'
import {getSystemStore, shownTabs, useHomeStore, useRefreshStore} from '@tamo/core/stores'
import {whichPhone} from '@tamo/phone/device'
import {emit, on} from '@tamo/phone/events'
import {statusBar} from '@tamo/phone/status-bar'
import {getRemoteComponent} from '@tamo/remote/screen'
import {Boundary} from '@tamo/theme/boundary'
import {Place} from '@tamo/theme/floating'
import {type ComponentType, memo, useEffect, useLayoutEffect, useState} from 'react'
import {Keyboard, Platform, StyleSheet, View} from 'react-native'
import {FailedBody} from '../navigation/FailedScreen'
import {homeTab, styleStatusBar} from '../navigation/followScreens'
import {TabBar} from './TabBar'
import {homeTabs, messageTab, placeInNewHome} from './tabs'
import {useChatRooms} from './useChatRooms'
import {useHomeServices} from './useHomeServices'

const ChatConnection = getRemoteComponent('RemoteAppIm', 'MqttWrap')

/** Left alone by what only draws the tabs anew, such as each chat message, and each page that opens or closes. */
const scenes: Record<string, ComponentType<{navigation: unknown; route?: undefined}>> = {
  newHome: memo(Home),
  hrs: memo(screensOf(() => import('@tamo/business-base/screens/hrs'))('HrsStaging')),
  data: memo(screensOf(() => import('@tamo/business-base/screens/data'))('Data')),
  staging: memo(screensOf(() => import('@tamo/business-base/screens/workbench'))('Staging')),
  board: memo(screensOf(() => import('@tamo/business-base/screens/board'))('BoardScreen')),
  messages: memo(getRemoteComponent('RemoteAppIm', 'ChatHome')),
}

/** The tabs of the signed-in person; "messages" joins them with the first chat room and stays. */
function useTabs(hasRooms: boolean) {
  const [byRights] = useState(homeTabs)
  const [withMessages, setWithMessages] = useState(hasRooms)
  if (hasRooms && !withMessages) setWithMessages(true)
  return withMessages ? [...byRights, messageTab] : byRights
}

export const HomeTabs = memo(function HomeTabs() {
  const navigation = useNavigation()
  const {rooms, unread} = useChatRooms()
  const tabs = useTabs(rooms.length > 0)
  const homeTabIndex = useHomeStore(state => state.homeTabIndex)
  const setHomeTabIndex = useHomeStore(state => state.setHomeTabIndex)
  // "messages" may be open before it has joined the tabs of a rebuilt home.
  const selected = (tabs[homeTabIndex] ?? tabs[0]).key
  const [visited, setVisited] = useState(['newHome'])
  if (!visited.includes(selected)) setVisited([...visited, selected])
  useHomeServices()

  useLayoutEffect(() => {
    shownTabs.count = tabs.length
  }, [tabs.length])

  // A renewed sign-in may have other rights, and so other tabs.
  useEffect(
    () =>
      useRefreshStore.subscribe((now, before) => {
        if (now.homeRefresh === before.homeRefresh) return
        const open = [...tabs, messageTab][useHomeStore.getState().homeTabIndex]
        // "messages" has its place there before it is shown.
        shownTabs.count = homeTabs().length + 1
        setHomeTabIndex(placeInNewHome(open?.key))
      }),
    [tabs, setHomeTabIndex],
  )
  useEffect(() => emit('tabPressAnimation', selected), [selected])
  useEffect(() => {
    homeTab.key = selected
    if (whichPhone() === 'ios') {
      // What lies beside would keep the cursor.
      Keyboard.dismiss()
      // On Android the press has set it.
      styleStatusBar()
    }
    return () => {
      homeTab.key = ''
    }
  }, [selected])
  // The account's theme may come after the home.
  useEffect(
    () =>
      getSystemStore().subscribe((now, before) => {
        if (now.themeName !== before.themeName && navigation.isFocused()) styleStatusBar()
      }),
    [navigation],
  )

  const workbench = tabs.findIndex(({key}) => key === 'staging')
  useEffect(() => on('jumpStaging', () => setHomeTabIndex(workbench)), [workbench, setHomeTabIndex])

  function press(key: string) {
    if (key === selected) emit('tabPressAnimation', key)
    setHomeTabIndex(tabs.findIndex(tab => tab.key === key))
    if (whichPhone() !== 'android') return
    statusBar.setStyle('dark-content')
    statusBar.setTransparent()
  }

  return (
    <View style={styles.page}>
      <View style={styles.scenes}>
        {tabs.map(({key}) => {
          const Scene = scenes[key]
          return visited.includes(key) ? (
            // Never left out, as plain views are: the content would have to move to another one.
            <View
              key={key}
              collapsable={false}
              aria-hidden={key !== selected}
              style={key === selected ? styles.scene : awayTab}
            >
              <Place shown={key === selected}>
                <Boundary fallback={(_, again) => <FailedBody again={again} />}>
                  <Scene navigation={navigation} />
                </Boundary>
              </Place>
            </View>
          ) : null
        })}
      </View>
      <TabBar tabs={tabs} selected={selected} unread={unread} onPress={press} />
      <View style={styles.hidden}>
        <ChatConnection navigation={navigation} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  scenes: {flex: 1},
  scene: {flex: 1},
  beside: {position: 'absolute', top: 0, bottom: 0, left: '100%', width: '100%'},
  hidden: {display: 'none'},
})

// An iPhone takes down what isn't displayed, and its web pages begin anew. In a browser, Tab would lead to what lies beside.
const awayTab = Platform.OS === 'ios' ? styles.beside : styles.hidden
