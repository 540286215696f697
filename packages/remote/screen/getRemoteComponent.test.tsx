import {render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test} from 'vitest'
import {remoteAppsConfig} from '../containers'
import {getRemoteComponent} from './getRemoteComponent'

const insets = {top: 0, right: 0, bottom: 34, left: 0}

test.each([
  ['a page', 1, {navigation: {}, route: {}}],
  ['a tab of the home', 0, {navigation: {}}],
  ['a widget', 0, {}],
])("%s has %i strips over the phone's own, on its way and when it is there", async (_, strips, props) => {
  remoteAppsConfig.RemoteAppIm = {importFn: async () => ({default: () => <Text>聊天</Text>})}
  const Chat = getRemoteComponent('RemoteAppIm', 'ChatHome')
  const {container} = render(<Chat {...props} />, {
    wrapper: ({children}) => <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>,
  })
  const count = () =>
    [...container.querySelectorAll('div')].filter(view => getComputedStyle(view).paddingBottom === '34px').length
  expect(count()).toBe(strips)
  await screen.findByText('聊天')
  expect(count()).toBe(strips)
})
