/*
 * Draws remote screens as a page, a tab and a widget, told apart by the props `navigation` and
 * `route`. One part counts the strips at the phone's bottom edge, the other breaks off a first
 * load and counts how often the container is imported.
 */
import {act, render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Text} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {remoteAppsConfig} from '../containers'
import {getRemoteComponent} from './getRemoteComponent'

/**
 * The strip is recognised by this bottom inset, which appears as a padding of 34px.
 */
const insets = {top: 0, right: 0, bottom: 34, left: 0}
const wrapper = ({children}: {children: ReactNode}) => (
  <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
)

test.each([
  ['a page', 1, {navigation: {}, route: {}}],
  ['a tab of the home', 0, {navigation: {}}],
  ['a widget', 0, {}],
])("%s has %i strips over the phone's own, on its way and when it is there", async (_, strips, props) => {
  remoteAppsConfig.RemoteAppIm = {importFn: async () => ({default: () => <Text>聊天</Text>})}
  const Chat = getRemoteComponent('RemoteAppIm', 'ChatHome')
  const {container} = render(<Chat {...props} />, {wrapper})
  const count = () =>
    [...container.querySelectorAll('div')].filter(view => getComputedStyle(view).paddingBottom === '34px').length
  // Counted first on the loading view, then on the loaded screen, so that the strip doesn't come
  // or go in between.
  expect(count()).toBe(strips)
  await screen.findByText('聊天')
  expect(count()).toBe(strips)
})

const {phone} = globalThis as unknown as {phone: {setNetwork(on: boolean): void}}
/**
 * Drops the network and brings it back, which sets off whatever waits for its return.
 */
const gap = () =>
  act(async () => {
    phone.setNetwork(false)
    phone.setNetwork(true)
  })

test.each([
  ['a page, opened anew', {navigation: {}, route: {}}, 1],
  ['a tab of the home, at the end of a gap', {navigation: {}}, 2],
  ['a widget, at the end of a gap', {}, 2],
])('what did not load is loaded again, once for all who wait: %s', async (_, props, loads) => {
  let breakOff = (_: Error) => {}
  const importFn = vi.fn(async () => ({default: () => <Text>聊天</Text>}))
  // The first import hangs until `breakOff` is called; later ones succeed.
  importFn.mockReturnValueOnce(new Promise((_, fail) => (breakOff = fail)))
  remoteAppsConfig.RemoteAppIm = {importFn}
  const Chat = getRemoteComponent('RemoteAppIm', 'ChatHome')
  const both = [<Chat key="one" {...props} />, <Chat key="other" {...props} />]
  const {rerender} = render(both, {wrapper})
  // Both gaps pass while the first import hangs, so the loads they set off wait for it.
  await gap()
  await gap()
  // Now the waiting loads of a tab or widget go on and share one new import, 2 in all. The pages
  // stay at 1 and show the error twice.
  await act(async () => breakOff(new Error('no network')))
  expect(importFn).toHaveBeenCalledTimes(loads)
  expect(screen.queryAllByText('未知错误')).toHaveLength(loads === 1 ? 2 : 0)

  rerender([])
  // Mounting anew makes the page import again, while the others already have their component; each
  // row ends at 2.
  rerender(both)
  expect(await screen.findAllByText('聊天')).toHaveLength(2)
  expect(importFn).toHaveBeenCalledTimes(2)
  rerender([])
  rerender(both)
  // Found without waiting: a loaded component is drawn at once, with no loading view before it.
  expect(screen.getAllByText('聊天')).toHaveLength(2)
})
