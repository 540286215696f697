import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList, placesIn} from '@tamo/theme/entries'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {StyleSheet, useWindowDimensions} from 'react-native'
import {type Route, TabBar, type TabDescriptor, TabView, type TabViewProps} from 'react-native-tab-view'
import {XText} from '../XText'

export type TabsProps<Tab> = {
  tabs?: GivenList<Tab>
  onTabChange?: (tab: Tab, index: number) => void
  children?: ReactNode
}

type TabPagesProps<Tab extends Route> = Omit<TabsProps<Tab>, 'children'> &
  Pick<TabViewProps<Tab>, 'swipeEnabled' | 'animationEnabled' | 'lazy'> & {pageAt: (index: number) => ReactNode}

/** So many tabs share the window's width; more are as wide as their titles, and scroll. */
const MOST_SHARING = 4

/** A tab bar over pages that fill the rest of the parent. */
export function TabPages<Tab extends Route>({tabs: given, onTabChange, pageAt, ...paging}: TabPagesProps<Tab>) {
  const tabs = entriesIn(given)
  const places = placesIn(given)
  const [index, setIndex] = useState(0)
  const reported = useRef(index)
  const {width} = useWindowDimensions()
  const shown = tabs.length ? Math.min(index, tabs.length - 1) : index

  function choose(next: number) {
    // Without the animation the tab view tells one press twice.
    if (next === reported.current) return
    reported.current = next
    setIndex(next)
    onTabChange?.(tabs[next], places[next])
  }
  // The chosen tab has gone: the caller must hear of the one that stands in for it.
  useEffect(() => {
    if (shown !== index) choose(shown)
  })

  if (!tabs.length) return null
  return (
    <TabView
      {...paging}
      navigationState={{index: shown, routes: tabs}}
      initialLayout={{width}}
      commonOptions={labels}
      renderScene={({route}) => pageAt(places[tabs.findIndex(({key}) => key === route.key)])}
      renderTabBar={bar => (
        <TabBar
          {...bar}
          scrollEnabled
          activeColor={colors.primary}
          inactiveColor={colors.font999}
          style={styles.bar}
          tabStyle={[styles.tab, {width: tabs.length > MOST_SHARING ? 'auto' : width / tabs.length}]}
          indicatorStyle={styles.indicator}
        />
      )}
      onIndexChange={choose}
    />
  )
}

const labels: TabDescriptor<Route> = {
  label: ({labelText, color}) => (
    <XText regular numberOfLines={1} style={{color, textAlign: 'center'}}>
      {labelText}
    </XText>
  ),
}

const styles = StyleSheet.create({
  bar: {backgroundColor: colors.white},
  // Stretched, so that a long title is cut at the tab's edge.
  tab: {alignItems: 'stretch'},
  indicator: {height: 2, bottom: -3, backgroundColor: colors.primary},
})
