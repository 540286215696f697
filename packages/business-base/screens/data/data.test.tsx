/*
 * Renders the report page with one granted right at a time and compares the text that appears.
 * Navigation and the tab frame are replaced, so only the menu, the rights and the calls to `open`
 * are under test.
 */
import {NavigationContext} from '@react-navigation/native'
import {useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {authModel} from '@tamo/core/session'
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {expect, test, vi} from 'vitest'
import {Data} from '.'

/**
 * `vi.mock` calls are moved above the imports, so the mock they use has to be created by
 * `vi.hoisted`.
 */
const open = vi.hoisted(() => vi.fn())
vi.mock('@tamo/core/navigation/openRoute', () => ({useOpenRoute: () => open}))
vi.mock('../../tab-frame', () => ({PageWarpper: ({children}: {children: ReactNode}) => children}))

const grant = (path: string, app_type = 'ERP', id = 1) =>
  authModel.setUserInfos({id: 1, authorities: [{id, path, action: '查询', app_type}]})

function show(...right: Parameters<typeof grant>) {
  grant(...right)
  return render(
    <NavigationContext value={{} as never}>
      <Data />
    </NavigationContext>,
  ).container.textContent
}

// The same path counts only for the right system: 会员分析 shows under `ERP` and not under `SCM`. The
// last row has a board right and no report, so the banner stands alone.
test.each([
  ['单品业绩', 'SCM', 1, '明细数据单品业绩基础信息、采销配情况', false],
  ['会员分析', 'ERP', 1, '门店经营会员分析会员核心指标一览', false],
  ['会员分析', 'SCM', 1, '', false],
  ['日商分析', 'ERP', 100205, '', true],
])('the right %s of %s (%i) shows "%s"; banner: %s', (path, system, id, text, banner) => {
  expect(show(path, system, id)).toBe(text)
  expect(!!screen.queryByRole('button', {name: '数据看板'})).toBe(banner)
})

test('rights that change while the page is open show at once', () => {
  show('单品业绩')
  // The page is not rendered anew by the test, so the change has to reach it through its own
  // subscription.
  act(() => void grant('会员分析'))
  screen.getByText('会员核心指标一览')
  expect(screen.queryByText('单品业绩')).toBeNull()
})

test('a delivered menu takes the place of the built-in one; an entry without a route opens nothing', () => {
  const entry = {isHasAuth: true, source: 'remote' as const}
  const children = [
    {...entry, title: '周报', route: 'RemoteAppBi.Week'},
    {...entry, title: '月报'},
  ]
  useRemoteRouteStore.setState({biTabRoute: [{title: '报表', children}]})
  expect(show('单品业绩')).toBe('报表周报月报')
  for (const button of screen.getAllByRole('button')) fireEvent.click(button)
  // Both buttons were pressed, yet there is one call, as 月报 has no route.
  expect(open.mock.calls).toEqual([['RemoteAppBi.Week', {pageName: '周报'}]])
  // The store outlives the test; null brings the built-in menu back.
  useRemoteRouteStore.setState({biTabRoute: null})
})
