/*
 * Runs the account list against test services, with real stores and storage, to check what a
 * switch changes and when. Before each test a fresh sign-in is made and the stores and storage are
 * filled with leftovers of that account, so a switch has something to clear. The tests then press
 * another account's card and compare snapshots of the session, the stores and the storage.
 */
import {NavigationContainer} from '@react-navigation/native'
import {authModel} from '@tamo/core/sign-in'
import {jsonStorage} from '@tamo/core/storage'
import {hostStore, useHomeStore, useRefreshStore} from '@tamo/core/stores'
import {keyValueStore} from '@tamo/phone/key-value'
import {FloatingHost, floating} from '@tamo/theme/floating'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi} from 'vitest'
import {servicesForTest} from '../../../../backend/forTests'
import {AccountListView} from '.'
import {tagOf} from './tags'

let services: Awaited<ReturnType<typeof servicesForTest>>

// One set of services serves the whole file, so recorded calls have to be dropped between tests.
beforeAll(async () => {
  services = await servicesForTest()
})
afterAll(() => services.close())

const goBack = vi.fn()

// The order counts: signing out comes first, the leftovers are written after the new sign-in, and
// the calls are forgotten last, so that those of the sign-in aren't counted.
beforeEach(async () => {
  await authModel.logout()
  floating.closeAll()
  await authModel.onePassIdaasLogin({
    loginType: 'idaas_password',
    company_id: 1001,
    account: 'sunli',
    password: 'tamo1234',
  })
  hostStore.getState().setStoreList([{id: 2003}])
  useHomeStore.getState().setHomeTabIndex(1)
  await jsonStorage.setItem('currentSelectedStore', {id: 2003})
  await jsonStorage.setItem('QUICK_SEARCH_KEYWORD', '牛奶')
  services.forgetCalls()
  goBack.mockClear()
})

function openList() {
  const props = {navigation: {goBack, isFocused: () => !goBack.mock.calls.length}, route: {}}
  render(
    <NavigationContainer>
      <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
        <AccountListView {...(props as Parameters<typeof AccountListView>[0] & typeof props)} />
        <FloatingHost />
      </SafeAreaInsetsContext>
    </NavigationContainer>,
  )
  // Resolves once the list has loaded, with the title of an account other than the current one.
  return screen.findByText('4754｜塔莫仓储（东莞）')
}

/**
 * Takes its snapshot at the moment of the call: both storage reads are started and the stores are
 * read before the first await.
 */
const held = async () => {
  const stored = Promise.all(['currentSelectedStore', 'QUICK_SEARCH_KEYWORD'].map(key => keyValueStore.getItem(key)))
  return [
    authModel.state.userInfos.id,
    hostStore.getState().storeList,
    useHomeStore.getState().homeTabIndex,
    await stored,
  ]
}

// The expected text depends on both account types, the flags and the store name. The delivery flag
// gives "配送", but "品牌" once the store is named "管理中心"; undefined means no tag.
test.each([
  [{account_type: 'USER', enable_organization: true}, 'USER', '门店'],
  [{account_type: 'USER', enable_delivery_center: true}, 'USER', '配送'],
  [{account_type: 'USER', enable_delivery_center: true, store_name: '管理中心'}, 'USER', '品牌'],
  [{account_type: 'USER', enable_delivery_center: true, enable_organization: true}, 'CLIENT', '品牌'],
  [{account_type: 'CLIENT', enable_delivery_center: true}, 'USER', '批发'],
  [{account_type: 'OTHER'}, 'USER', undefined],
  [{account_type: 'USER'}, 'OTHER', undefined],
])('the tag of %j for a %s', (record, userType, text) => expect(tagOf({id: 1, ...record}, userType)?.text).toBe(text))

test('two taps switch once, and the home is rebuilt when nothing of the old account is left', async () => {
  // Holds promises, because a subscriber can't wait: each snapshot has to start inside the refresh
  // itself to show what was left at that moment.
  const atRebuild: ReturnType<typeof held>[] = []
  onTestFinished(useRefreshStore.subscribe(() => atRebuild.push(held())))
  const other = await openList()
  expect(screen.getByLabelText('当前账号').closest('[role=button]')?.textContent).toContain('1001｜')
  fireEvent.click(other)
  // Pressed again before anything is awaited, so the first switch is still under way.
  fireEvent.click(other)
  await waitFor(() => expect(atRebuild).toHaveLength(1))
  // The new account's id, no stores, the first tab, and storage where one key holds the text
  // "null" and the other is absent.
  expect(await atRebuild[0]).toEqual([107, [], 0, ['null', null]])
  expect(goBack).toHaveBeenCalledOnce()
  expect(services.callsTo('/erp-mdm/qel.account.login.num.check')).toHaveLength(1)
})

test('a refused switch is told and leaves everything as it was', async () => {
  const before = [await held(), useRefreshStore.getState().homeRefresh]
  services.fail({path: 'user.profile', code: 500, msg: '账号已停用'})
  fireEvent.click(await openList())
  // Waiting for the message makes sure that the attempt has ended; comparing earlier would pass
  // before anything could change.
  await screen.findByText('账号已停用')
  expect([await held(), useRefreshStore.getState().homeRefresh]).toEqual(before)
})

test('neither an authorisation code nor a password sign-in may switch', async () => {
  const other = await openList()
  // Spreading the current record keeps the account and changes just the flag that marks the
  // session as temporary.
  await act(async () => authModel.setUserInfos({...authModel.state.userInfos, isTemporarily: true}))
  fireEvent.click(other)
  authModel.setLoginMethod('phone')
  fireEvent.click(other)
  await screen.findByText('账号密码登录用户无法切换账户')
  // Checked after both presses, so it covers the temporary session as well as the sign-in method.
  expect(goBack).not.toHaveBeenCalled()
})
