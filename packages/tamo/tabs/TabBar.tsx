/*
 * Draws a row of tabs and an underline below the active one, whose place comes from the measured
 * layout of the tabs. The owner holds the active tab: a press only reports the tab, and the
 * underline moves once the owner hands it back. Tabs share the width while there is room, and
 * otherwise the same row is put into a scrolling view.
 */
import {semiBoldWeight} from '@tamo/theme/constants'
import {colors, normalize} from '@tamo/theme/foundation'
import {UNDERLINE_WIDTH, Underline} from '@tamo/theme/underline'
import {useState} from 'react'
import {
  type LayoutChangeEvent,
  Pressable,
  type PressableProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import type {TabKey, TabRecord} from './types'
import {usePlace} from './usePlace'

export type TabBarLooks = {
  /** By so much the bar is narrower than the window. */
  paddingWidth?: number
  height?: number
  /** White on blue; otherwise grey and blue on what lies behind. */
  defaultTheme?: boolean
  tabItemStyle?: StyleProp<ViewStyle>
  /**
   * Comes after the colours of both states, so a colour given here hides which tab is active in
   * the words.
   */
  tabItemTextStyle?: StyleProp<TextStyle>
  tabListStyle?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
}

type TabBarProps<Tab> = TabBarLooks & {data: Tab[]; active?: Tab; onPress: (tab: Tab) => void}

/** With less room than this for each tab, the bar scrolls. */
const NARROWEST = 70

const coloured = {fill: colors.primary, title: 'rgba(255, 255, 255, 0.65)', active: '#fff'}
const plain = {fill: 'transparent', title: '#86909C', active: colors.primary}

/** The underline's place for each tab key, given out once all tabs have one, and kept when the tabs change. */
function usePlaces(data: TabRecord[]) {
  // Filled in place without a redraw; places is the copy that gets drawn.
  const [measured] = useState(() => new Map<TabKey, number>())
  const [places, setPlaces] = useState(() => new Map(measured))
  const measure = (key: TabKey, {nativeEvent: {layout}}: LayoutChangeEvent) => {
    // A tab at 100 and 80 wide has its middle at 140, and the underline starts half its own width
    // before that.
    measured.set(key, layout.x + (layout.width - UNDERLINE_WIDTH) / 2)
    // A new Map each time, since setting the same one again would redraw nothing.
    if (data.every(tab => measured.has(tab.key))) setPlaces(new Map(measured))
  }
  return {places, measure}
}

/**
 * A component for each tab, because a hook can't be called in a loop over tabs whose number may
 * change.
 */
function TabButton({onPlace, ...props}: PressableProps & {onPlace: (event: LayoutChangeEvent) => void}) {
  return <Pressable role="tab" {...props} {...usePlace(onPlace)} />
}

export function TabBar<Tab extends TabRecord>({
  data,
  active,
  onPress,
  paddingWidth = 0,
  height = 40,
  defaultTheme = true,
  tabItemStyle,
  tabItemTextStyle,
  tabListStyle,
  indicatorStyle,
}: TabBarProps<Tab>) {
  // Six tabs want 420 and scroll in a window of 375; five want 350 and share it.
  const scrolls = NARROWEST * data.length > useWindowDimensions().width - paddingWidth
  const {places, measure} = usePlaces(data)
  const look = defaultTheme ? coloured : plain
  // Found by identity, so active has to be an object out of data, and data can't be empty. Without
  // an active tab the underline goes to the first one, though none is marked as selected.
  const index = active ? data.indexOf(active) : 0
  // Undefined until the first measuring is complete, and the underline is unseen until then.
  // Later, a tab not yet measured borrows the active tab's place.
  const place = places.get(data[index].key)

  const row = (
    <View role="tablist" style={[styles.row, {backgroundColor: look.fill}, tabListStyle]}>
      {data.map((tab, at) => (
        <TabButton
          key={tab.key}
          aria-selected={tab === active}
          style={[styles.tab, {height}, !scrolls && styles.share, at < data.length - 1 && styles.spaced, tabItemStyle]}
          onPlace={event => measure(tab.key, event)}
          onPress={() => onPress(tab)}
        >
          <Text
            numberOfLines={1}
            style={[
              tab === active ? {color: look.active, fontWeight: semiBoldWeight} : {color: look.title},
              tabItemTextStyle,
            ]}
          >
            {tab.title}
          </Text>
        </TabButton>
      ))}
      <Underline
        index={index}
        places={data.map(({key}) => places.get(key) ?? place ?? 0)}
        style={[styles.underline, {backgroundColor: look.active}, indicatorStyle, place === undefined && styles.unseen]}
      />
    </View>
  )
  if (!scrolls) return row
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={styles.scrolled}
    >
      {row}
    </ScrollView>
  )
}

/**
 * The scroll view must not grow, or it would take up height below the tabs; its content does grow,
 * so that a short row still fills the bar.
 */
const styles = StyleSheet.create({
  scroll: {flexGrow: 0, flexShrink: 0},
  scrolled: {flexGrow: 1, flexDirection: 'column'},
  row: {flexDirection: 'row', alignSelf: 'stretch'},
  tab: {alignItems: 'center', justifyContent: 'center'},
  share: {flex: 1},
  spaced: {marginRight: normalize(12)},
  underline: {bottom: 5, height: 2.5},
  unseen: {opacity: 0},
})
