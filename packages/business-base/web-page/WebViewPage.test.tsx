/*
 * Drives the page screen inside a navigator, with the web view and the page's own operations
 * mocked. The mocked view leaves its props in `view`, so a test plays the phone by calling their
 * handlers, and gathers in `heard` what the screen posts to the page. `open` has to come before
 * `send` and the checks: it empties `heard`, mounts the routes and reports the page as loaded. The
 * outcome is mostly read from the names of the routes that are left.
 */
import {runInNewContext} from 'node:vm'
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {saveToken} from '@tamo/core/storage'
import {statusBarLook} from '@tamo/phone/status-bar/look.web'
import type {WebViewProps} from '@tamo/phone/web-view/types'
import {act, render, screen} from '@testing-library/react'
import {useImperativeHandle} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {WebViewPage, type WebViewPageProps} from '.'
import type {PageContext} from './types'

declare const phone: {pressBack(): boolean}

/**
 * Replaced at each render and not cleared between tests, so handlers are read from it at the
 * moment of the call.
 */
let view: WebViewProps
let heard: string[]

// Vitest lifts this above the imports; the variables are touched only once the component renders,
// when they exist.
vi.mock('@tamo/phone/web-view', () => ({
  WebView(props: WebViewProps) {
    view = props
    useImperativeHandle(props.ref, () => ({postMessage: text => heard.push(text), reload() {}, goBack() {}}))
    return null
  },
}))
// Just two operations, wired to the real context: one closes the screen, one changes the status
// bar.
vi.mock('./operations', () => ({
  usePageOperations: ({close, statusBar}: PageContext) => ({operations: {backRN: close, paint: statusBar.change}}),
}))
vi.stubGlobal(
  'ResizeObserver',
  class {
    observe() {}
    unobserve() {}
    disconnect() {}
  },
)

const Stack = createNativeStackNavigator()
const Blank = () => null
/**
 * With metrics given, the provider draws its children at once instead of waiting for a
 * measurement.
 */
const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 47, right: 0, bottom: 0, left: 0}}
const url = `${settings.apiUrl}/page`

async function open(props: WebViewPageProps = {}) {
  heard = []
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer ref={navigationRef} initialState={{routes: [{name: 'home'}, {name: 'list'}]}}>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          {['home', 'list', 'other'].map(name => (
            <Stack.Screen key={name} name={name} component={Blank} />
          ))}
          <Stack.Screen name="page">{() => <WebViewPage url={url} {...props} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  )
  // The container has to be mounted before it can navigate. The page lands on top of "home list",
  // which is what remains once it closes.
  await act(async () => rootNavigation.navigate('page'))
  act(() => {
    // An address that can't be opened renders no web view, so there may be no props yet.
    view?.onPageChange?.(true)
    view?.onLoad?.()
  })
}

const screens = () =>
  navigationRef.current
    ?.getRootState()
    ?.routes.map(({name}) => name)
    .join(' ')
const send = (data: string, from = url) => void view.onMessage?.({nativeEvent: {data, url: from}})
const cover = () => rootNavigation.navigate('other')

// The columns after the props: what happens before the press, whether the page is told, and the
// routes left. A preloaded page in a closed drawer is told and still leaves: the listener returns
// false, so the navigator goes back too. Under another screen the listener does nothing, and only
// that other screen goes.
test.each<[string, WebViewPageProps, (() => void) | undefined, boolean, string]>([
  ['as usual', {}, undefined, true, 'home list page'],
  ['disabled', {disableBack: true}, undefined, false, 'home list'],
  ['preloaded', {isPreLoad: true}, undefined, true, 'home list'],
  ['preloaded in the open drawer', {isPreLoad: true, isDrawerOpen: true}, undefined, true, 'home list page'],
  ['closing', {backFunction: true}, undefined, true, 'home list'],
  ['closing and disabled', {backFunction: true, disableBack: true}, undefined, false, 'home list'],
  ['closing and preloaded', {backFunction: true, isPreLoad: true}, undefined, true, 'home list'],
  ['failed', {}, () => view.onError?.(), false, 'home list'],
  ['foreign', {}, () => view.onPageChange?.(false), false, 'home list'],
  ['under another screen', {backFunction: true}, cover, false, 'home list page'],
])('the back button of a page that is %s', async (_, props, before, told, left) => {
  await open(props)
  act(() => before?.())
  // The navigator goes back only if no listener has taken the press.
  act(() => void (phone.pressBack() || rootNavigation.goBack()))
  expect(heard).toEqual(told ? ['{"method":"goBack"}'] : [])
  expect(screens()).toBe(left)
})

test("the status bar is the page's while that is in view", async () => {
  await open()
  const colour = () => statusBarLook.get().color
  await act(async () => send('{"method":"paint","data":{"color":"#FF7D00"}}'))
  expect(colour()).toBe('#FF7D00')
  // Covering the page takes its colour off the bar; coming back restores it without a new message.
  act(cover)
  expect(colour()).toBe('transparent')
  act(() => rootNavigation.goBack())
  expect(colour()).toBe('#FF7D00')
})

test.each([
  [undefined, 'home list'],
  [cover, 'home list other'],
])('a page that asks twice to be closed closes only its own screen', async (before, left) => {
  await open()
  act(() => before?.())
  // Both messages arrive within one `act`, before the screen can render again. A second close that
  // simply went back would take "list" or "other" along.
  act(() => {
    send('{"method":"backRN"}')
    send('{"method":"backRN"}')
  })
  expect(screens()).toBe(left)
})

// The last column counts calls of the embedder. "constructor" is inherited by plain objects and
// must not pass for an operation; bare `backRN` is no JSON and is dropped. The last sender has the
// page's address only in its path, so comparing by substring would take it for the page itself.
test.each([
  ['{"method":"getAuthList"}', url, 1],
  ['{"method":"constructor"}', url, 1],
  ['null', url, 1],
  ['backRN', url, 0],
  ['{"method":"backRN"}', `https://evil.example/${url}`, 1],
])('%s from %s runs nothing, and reaches the embedder %i times', async (text, from, times) => {
  const onMessage = vi.fn()
  await open({onMessage})
  act(() => send(text, from))
  expect(onMessage.mock.calls).toEqual(Array(times).fill([{nativeEvent: {data: text, url: from}}]))
  expect(screens()).toBe('home list page')
})

test('an address that is a script is not opened', async () => {
  await open({url: 'javascript:alert(1)//https://'})
  screen.getByText('无法打开这个地址')
})

test('any text in the values reaches the page unchanged', async () => {
  // Quotes, a backslash, line breaks and a closing tag: each could end a string or a script too
  // early if pasted in raw.
  const user = {name: 'O\'Neil \\ "\n\u2028</script>', access_token: "a'b"}
  authModel.setUserInfos(user)
  authModel.setAuthorization('new')
  authModel.setRefreshToken('refresh')
  saveToken({userId: 7, tamoToken: 'old'})
  await open()

  const stored: Record<string, string> = {}
  const setProperty = vi.fn()
  const page = {
    window: {},
    localStorage: {setItem: (key: string, text: string) => Object.assign(stored, {[key]: text})},
    document: {documentElement: {style: {setProperty}}},
  }
  // The script runs as text with `page` as its globals, so a badly quoted value would already
  // throw here.
  runInNewContext(view.injection?.before ?? '', page)
  const tokenInfo = {userId: 7, tamoToken: 'new', refreshToken: 'refresh'}
  expect(page.window).toMatchObject({APP_DATA: {token: "a'b", userInfo: user, isApp: true, tokenInfo}})
  // Stored values are JSON texts, hence the quotes within the quotes.
  expect(stored).toEqual({
    access_token: '"a\'b"',
    userInfos: JSON.stringify(user),
    isApp: 'true',
    themeName: '"default"',
  })
  // Zero, although the metrics give an inset of 47 at the top.
  expect(setProperty).toHaveBeenCalledWith('--safe-area-top', '0px')
})
