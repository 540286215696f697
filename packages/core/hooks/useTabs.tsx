import {whichPhone} from '@tamo/phone/device'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList, type GivenValue} from '@tamo/theme/entries'
import {foundationStyles} from '@tamo/theme/foundation'
import {LoadingAnimation} from '@tamo/theme/loading-animation'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {StatusBar, StyleSheet, Text, useWindowDimensions, View, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {TabView as PagedTabs, type Route, TabBar, type TabBarProps, type TabViewProps} from 'react-native-tab-view'

export type Tab = Route & {orderDate?: unknown}
type TabPress<Own = Tab> = {route: Own}

export type TabsOptions<Own extends Tab = Tab> = {
  tabs: GivenList<Own>
  renderTab: (key: string, orderDate: GivenValue, tab: Own) => ReactNode
  tabIndex?: number
  /** `isDouble`: the tab "board" was pressed twice in a row. */
  onTabPress?: (event: TabPress<Own>, isDouble?: true) => void
  /** The tab bar at the bottom of the home page. */
  isHome?: boolean
  indicator?: ViewStyle
  swipeEnabled?: boolean
  /** Unread messages; the tab bar is drawn again with them. */
  unreadLen?: number
}

const DOUBLE_PRESS = 300

/** Without tabs, which may be on their way, the library's own fails. */
const TabView = <T extends Route>(props: TabViewProps<T>) =>
  props.navigationState.routes.length ? <PagedTabs {...props} /> : <View style={[styles.noTabs, props.style]} />

/** A tab view whose pages are made once, at the first show; a tab that comes later gets its page when it is visited. */
function createTabViewPro<Own extends Tab>({tabs, renderTab}: TabsOptions<Own>) {
  const pageOf = (tab: Own) => renderTab(tab.key, tab.orderDate, tab)
  const pages = new Map(entriesIn(tabs).map(tab => [tab.key, pageOf(tab)]))
  const renderScene = ({route}: {route: Own}) => {
    if (!pages.has(route.key)) pages.set(route.key, pageOf(route))
    return pages.get(route.key)
  }
  return (props: Omit<TabViewProps<Own>, 'renderScene'>) => <TabView {...props} renderScene={renderScene} />
}

const renderLazyPlaceholder = () => (
  <View style={styles.loading}>
    <LoadingAnimation />
    <Text style={styles.loadingText}>正在处理，请稍候...</Text>
  </View>
)

/** Everything that a tab view needs, to be handed to `TabViewPro`. */
export function useTabs<Own extends Tab>(options: TabsOptions<Own>) {
  const {tabIndex = 0, onTabPress, isHome, indicator, swipeEnabled = false} = options
  const tabs = entriesIn(options.tabs)
  const [index, onIndexChange] = useState(tabIndex)
  // An empty list may be one that is on its way.
  if (tabs.length && index >= tabs.length) onIndexChange(tabs.length - 1)
  const [TabViewPro] = useState(() => createTabViewPro(options))
  const lastBoardPress = useRef(0)
  const {width} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()

  useEffect(() => StatusBar.setHidden(false, 'fade'), [])

  // Only a change of page counts as a press, not new tabs or a new listener: the press may load the tabs anew.
  const [hadTabs, setHadTabs] = useState(false)
  if (tabs.length && !hadTabs) setHadTabs(true)
  useEffect(() => {
    if (tabs[index] && swipeEnabled) onTabPress?.({route: {...tabs[index]}})
  }, [index, hadTabs])

  function press(event: TabPress<Own>) {
    if (event.route.key === 'board') {
      const now = Date.now()
      if (Math.abs(now - lastBoardPress.current) <= DOUBLE_PRESS) return onTabPress?.(event, true)
      lastBoardPress.current = now
    }
    onTabPress?.(event)
  }

  const homeHeight = whichPhone() === 'ios' ? 55 + bottom : 50
  const line = {height: 2, backgroundColor: colors.primary}
  const indicatorStyle = indicator ? {...line, height: isHome ? 0 : 2, ...indicator} : {...line, bottom: -3}

  const renderTabBar = (props: TabBarProps<Own>) => (
    <TabBar
      scrollEnabled
      style={[foundationStyles.tabBar, {marginBottom: isHome ? 0 : 10, height: isHome ? homeHeight : 35}]}
      // An equal share of the window, or more where the title needs it: then the bar scrolls.
      tabStyle={{width: 'auto', minWidth: Math.floor(width / tabs.length), backgroundColor: colors.white}}
      activeColor="#1F84FF"
      inactiveColor="#999999"
      indicatorStyle={indicatorStyle}
      indicatorContainerStyle={styles.aboveTabs}
      onTabPress={press}
      {...props}
    />
  )

  return {
    renderTabBar,
    lazy: true,
    animationEnabled: false,
    swipeEnabled,
    initialLayout: {width},
    onIndexChange,
    navigationState: {index, routes: tabs},
    renderLazyPlaceholder,
    TabView,
    TabViewPro,
  }
}

const styles = StyleSheet.create({
  aboveTabs: {zIndex: 1},
  noTabs: {flex: 1},
  loading: {...StyleSheet.absoluteFill, zIndex: 99, alignItems: 'center', justifyContent: 'center'},
  loadingText: {marginTop: 8, color: colors.primary},
})
