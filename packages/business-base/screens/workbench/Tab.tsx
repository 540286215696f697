import {TamoScrollview} from '@tamo/common/components/TamoScrollview'
import {on} from '@tamo/phone/events'
import {TOKEN} from '@tamo/theme/foundation'
import {
  Children,
  type ComponentProps,
  cloneElement,
  isValidElement,
  type ReactNode,
  useEffect,
  useRef,
  useState,
} from 'react'
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native'
import {QuickAccess} from '../../quick-access'
import {ActivityEntry} from './ActivityEntry'
import {freeSpace, GAP, LEAD, rangesOf} from './places'
import {SectionTabBar, type SectionTabBarProps} from './SectionTabBar'
import type {GoTo} from './useGoTo'

type TabItemProps = {
  /** The value of its tab. */
  id: string
  onChilrenLayout?(id: string, event: LayoutChangeEvent): void
  children?: ReactNode
}

export const TabItem = ({id, onChilrenLayout, children}: TabItemProps) => (
  <View testID={`section-${id}`} style={styles.section} onLayout={event => onChilrenLayout?.(id, event)}>
    {children}
  </View>
)

type Floating = ComponentProps<typeof TamoScrollview>

type TabProps = Pick<SectionTabBarProps, 'data' | 'theme'> & {
  /** False: the underline waits until the page has settled. */
  isSync?: boolean
  /** The chosen tab outlasts new `data`. */
  cacheTab?: boolean
  goTo: GoTo
  floatBtns?: Floating['floatBtns']
  onFloatBtnClick?: Floating['onClick']
  children?: ReactNode
}

const SETTLED_AFTER = 300

// Made once, so that a change of tab doesn't draw it again.
const favourites = <QuickAccess />

/** The favourites, a tab bar that stays at the top, the activity banner, and a section for each tab. */
export function Tab({data, theme, isSync = true, cacheTab, goTo, floatBtns, onFloatBtnClick, children}: TabProps) {
  const area = useRef<ScrollView>(null)
  const [chosen, setChosen] = useState<{value: string; among: unknown}>()
  const kept = cacheTab || chosen?.among === data ? data.find(({value}) => value === chosen?.value) : undefined

  const [settled, setSettled] = useState(isSync)
  const hasTabs = data.length > 0
  useEffect(() => {
    if (!hasTabs) return
    const timer = setTimeout(setSettled, SETTLED_AFTER, true)
    return () => clearTimeout(timer)
  }, [hasTabs])

  // Heights, not places: a browser tells no layout of a view that has only moved.
  const [heights] = useState(() => new Map<string, number>())
  const [space, setSpace] = useState(0)
  const heightOf = (part: string) => heights.get(part) ?? 0
  const fit = () => setSpace(hasTabs ? freeSpace(heightOf('window'), heightOf(data[data.length - 1].value)) : 0)
  useEffect(fit, [data])
  function measure(part: string, {nativeEvent: {layout}}: LayoutChangeEvent) {
    // A hidden page is laid out to nothing.
    if (!layout.width) return
    heights.set(part, layout.height)
    fit()
    keepPressed()
  }
  const ranges = () =>
    rangesOf(
      data.map(({value}) => heightOf(value)),
      heightOf('favourites') + heightOf('banner'),
    )

  // A pressed tab's section stays under the bar while sections, banner or notices come, until the page is scrolled on.
  const pressed = useRef<string>(undefined)
  const onItsWay = useRef(false)
  function keepPressed(animated = false) {
    const section = data.findIndex(({value}) => value === pressed.current)
    if (section < 0) return
    onItsWay.current = true
    // Where the section will be, there is nothing to see before it is drawn.
    area.current?.scrollTo({y: heights.has(data[section].value) ? ranges()[section].start : 0, animated})
  }
  function press(value: string) {
    pressed.current = value
    setChosen({value, among: data})
    keepPressed(true)
  }
  function letGo() {
    pressed.current = undefined
  }
  function onRest({nativeEvent: {contentOffset}}: NativeSyntheticEvent<NativeScrollEvent>) {
    if (pressed.current && !heights.has(pressed.current)) return
    const value = data[ranges().findIndex(({end}, at) => contentOffset.y <= end || at === data.length - 1)]?.value
    // What comes meanwhile can stop the page on its way to the section.
    const stopped = onItsWay.current && pressed.current && value !== pressed.current
    if (stopped) keepPressed()
    onItsWay.current = false
    if (stopped) return
    if (value !== pressed.current) letGo()
    setChosen({value, among: data})
  }

  // The home's pencil leads to the favourites; the page can only scroll once it is shown.
  useEffect(
    () =>
      on('jumpStaging', () => {
        letGo()
        setChosen(undefined)
        requestAnimationFrame(() => area.current?.scrollTo({y: 0, animated: false}))
      }),
    [],
  )

  return (
    <TamoScrollview
      ref={area}
      style={styles.area}
      stickyHeaderIndices={[1]}
      showsVerticalScrollIndicator={false}
      floatBtns={floatBtns}
      onClick={onFloatBtnClick}
      onLayout={event => measure('window', event)}
      onContentSizeChange={() => keepPressed()}
      onScrollBeginDrag={letGo}
      // An iPhone tells no momentum after a finger that had stopped.
      onScrollEndDrag={event => event.nativeEvent.velocity?.y === 0 && onRest(event)}
      onMomentumScrollEnd={onRest}
    >
      <View style={styles.favourites} onLayout={event => measure('favourites', event)}>
        {favourites}
      </View>
      <View>
        {hasTabs && (
          <SectionTabBar
            data={data}
            value={(kept ?? data[0]).value}
            theme={theme}
            loading={!settled}
            onChange={press}
          />
        )}
      </View>
      <View onLayout={event => measure('banner', event)}>
        <ActivityEntry goTo={(route, params) => goTo({route, params})} />
      </View>
      <View style={{marginTop: LEAD, paddingBottom: space}}>
        {Children.map(children, child =>
          isValidElement<TabItemProps>(child) ? cloneElement(child, {onChilrenLayout: measure}) : null,
        )}
      </View>
    </TamoScrollview>
  )
}

Tab.Item = TabItem
Tab.displayName = 'Tab'
TabItem.displayName = 'TabItem'

const styles = StyleSheet.create({
  // A padding would let the sections show above the bar.
  area: {padding: 0, marginHorizontal: TOKEN.space_2, borderTopLeftRadius: 8, borderTopRightRadius: 8},
  favourites: {paddingBottom: GAP},
  section: {marginBottom: GAP},
})
