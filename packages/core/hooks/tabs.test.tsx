/*
 * Draws the tab view that `useTabs` sets up and checks which page is shown and which presses reach
 * `onTabPress`. New properties go in by drawing the same component again, so the chosen index and
 * the pages already made carry over from one step to the next. With `swipeEnabled` a change of
 * page is reported by an effect; without it only presses on the bar are.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {Dimensions, Text} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {afterEach, expect, test, vi} from 'vitest'
import {type TabsOptions, useTabs} from '.'

// Never calls back, so no size comes from it.
vi.stubGlobal(
  'ResizeObserver',
  class {
    observe() {}
    unobserve() {}
    disconnect() {}
  },
)
afterEach(() => vi.useRealTimers())

const renderTab: TabsOptions['renderTab'] = (key, orderDate) => <Text>{`page ${key} ${orderDate ?? ''}`}</Text>

function Tabs(options: Omit<TabsOptions, 'renderTab'>) {
  const {TabViewPro, ...settings} = useTabs({renderTab, ...options})
  return <TabViewPro {...settings} />
}

const show = (options: Omit<TabsOptions, 'renderTab'>) => (
  <SafeAreaInsetsContext.Provider value={{top: 0, right: 0, bottom: 0, left: 0}}>
    <Tabs {...options} />
  </SafeAreaInsetsContext.Provider>
)

test('a tab shows its page, one that comes later too, and "board" knows a double press', () => {
  vi.useFakeTimers()
  const onTabPress = vi.fn()
  const tabs = [
    {key: 'home', title: '首页'},
    {key: 'board', title: '集团', orderDate: '2026-01-01'},
  ]
  const {rerender} = render(show({tabs, onTabPress, swipeEnabled: true}))
  expect(onTabPress.mock.calls).toEqual([[{route: tabs[0]}]])

  // From here on `swipeEnabled` is off, which silences the effect and leaves only the presses to
  // be counted.
  onTabPress.mockClear()
  const presses = () => onTabPress.mock.calls.map(([event, isDouble]) => [event.route.key, isDouble])
  rerender(show({tabs, onTabPress}))
  // Presses fall at 0, 250, 280 and 400 ms. A double press does not move the remembered time, so
  // all are measured from the first: 250 and 280 lie within 300, while 400 begins anew.
  for (const wait of [0, 250, 30, 120]) {
    act(() => vi.advanceTimersByTime(wait))
    fireEvent.click(screen.getByRole('tab', {name: '集团'}))
  }
  expect(presses()).toEqual([
    ['board', undefined],
    ['board', true],
    ['board', true],
    ['board', undefined],
  ])
  screen.getByText('page board 2026-01-01')

  // Pages are made at the first show, so this tab has none until it is visited.
  rerender(show({tabs: [...tabs, {key: 'messages', title: '消息'}], onTabPress}))
  fireEvent.click(screen.getByRole('tab', {name: '消息'}))
  screen.getByText('page messages')
})

test('when the chosen tab has gone with the end of the list, the last one that is left stands in and is reported', () => {
  const onTabPress = vi.fn()
  const [first, ...others] = ['a', 'b', 'c'].map(key => ({key, title: key}))
  const page = (tabs: TabsOptions['tabs']) => show({tabs, tabIndex: 2, onTabPress, swipeEnabled: true})
  const {rerender} = render(page([first, ...others]))
  rerender(page([]))
  // The empty list in between must not lower the index, or "a" would be shown instead of "c".
  rerender(page([first, ...others]))
  screen.getByText('page c')

  // Index 2 lies past a list of one and falls to 0; that change of index is what reports the tab.
  rerender(page([first]))
  screen.getByText('page a')
  screen.getByRole('tab', {name: 'a', selected: true})
  expect(onTabPress).toHaveBeenLastCalledWith({route: first})
})

test.each([[[]], [null]])(
  'tabs that come after %o are told of once, though the page loads them anew each time',
  none => {
    vi.spyOn(Dimensions, 'get').mockReturnValue({width: 390, height: 844, scale: 1, fontScale: 1})
    const load = () => ['a', 'b'].map(key => ({key, title: key}))
    const told: string[] = []
    let setTabs = (_: TabsOptions['tabs']) => {}
    function Page() {
      const [tabs, set] = useState<TabsOptions['tabs']>(none)
      setTabs = set
      // A new function on each draw that empties the list again, like a page that reloads on a
      // press. An effect that depended on the listener or the tabs would report at each load.
      const onTabPress: TabsOptions['onTabPress'] = ({route}) => {
        told.push(route.key)
        set(none)
      }
      return show({tabs, onTabPress, swipeEnabled: true})
    }
    render(<Page />)
    for (let times = 0; times < 2; times++) act(() => setTabs(load()))
    screen.getByText('page a')
    expect(told).toEqual(['a'])
    // The press itself reports "b" and empties the list, so the effect for the new index finds no
    // tab to report a second time.
    fireEvent.click(screen.getByRole('tab', {name: 'b'}))
    act(() => setTabs(load()))
    expect(told).toEqual(['a', 'b'])
  },
)
