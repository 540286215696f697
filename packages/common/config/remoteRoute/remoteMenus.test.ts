/*
 * Runs the menu refresh against made-up files and reads the outcome from the shared store.
 * refreshWith swaps the axios adapter, calls refreshRouter through the hook and returns the
 * store's state, so no request leaves the test.
 */
import {BuildConfig, settings} from '@tamo/core/settings'
import {renderHook} from '@testing-library/react'
import axios, {AxiosError} from 'axios'
import {beforeEach, expect, test, vi} from 'vitest'
import {useGetRemoteRoute, useRemoteRouteStore} from './useRemoteRouteStore'

const base = `${settings.bundleStoreUrl}/app-router/${BuildConfig.BRANCH_NAME}`

async function refreshWith(files: Record<string, unknown>) {
  axios.defaults.adapter = async config => {
    // Files are keyed by their path below base; one that is not listed fails like a failed
    // request.
    const file = files[config.url?.replace(base, '') ?? '']
    if (file === undefined) throw new AxiosError('Not found')
    // Strings go out as they are, which lets a test deliver a body that is no JSON.
    const data = typeof file === 'string' ? file : JSON.stringify(file)
    return {data, status: 200, statusText: '', headers: {}, config}
  }
  await renderHook(useGetRemoteRoute).result.current.refreshRouter()
  return useRemoteRouteStore.getState()
}

const warn = vi.spyOn(console, 'warn')
// The reset also drops the return value, so the silent one is set after it. Without void the hook
// would return the mock, a function, which vitest would run as a cleanup.
beforeEach(() => void warn.mockReset().mockReturnValue())

const document = {moduleName: '发车单', name: '发车单', route: 'DepartDocument', image: 'depart.png'}

test('delivered menus get full routes and picture addresses, and a screen is registered once', async () => {
  const menus = await refreshWith({
    '/router.json': {
      ERP: [
        document,
        {...document, RemoteAppKey: 'SDS'},
        {...document, route: 'RemoteAppErp.DepartDocument', image: undefined},
        {...document, route: ''},
      ],
    },
    '/hrs/tab.json': [{title: '考勤', children: [{name: '打卡', image: 'clock.png', routeKey: 'clock'}]}],
    '/bi/tab.json': [{title: '门店经营', children: [{title: '日商分析', icon: 'day.png'}]}, {title: '明细数据'}],
    '/base/tab.json': [{name: 'ERP连锁管理', value: 'ERP', image: 'erp.png'}],
    '/base/tabBar.json': {ERP: {application: [{key: 'files', title: '档案'}]}},
  })
  const image = `${base}/erp/images/depart.png`
  // Arrays must match in length, so three ERP entries out of four show that the one with the empty
  // route is dropped. The third has the same full route as the first and gets hiddenStack; the
  // second leads to SDS and counts as another screen, yet its picture still comes from the erp
  // folder.
  expect(menus).toMatchObject({
    remoteRoute: {
      ERP: [
        {route: 'RemoteAppErp.DepartDocument', image, source: 'remote'},
        {route: 'RemoteAppSds.DepartDocument', image},
        {route: 'RemoteAppErp.DepartDocument', hiddenStack: true},
      ],
    },
    hrsTabRoute: [{children: [{image: `${base}/hrs/images/clock.png`, source: 'remote'}]}],
    biTabRoute: [{children: [{icon: `${base}/bi/images/day.png`}]}, {children: []}],
    remoteSystemData: [{value: 'ERP', image: `${base}/base/images/erp.png`}],
    remoteTabBarData: {ERP: {application: [{key: 'files', title: '档案'}]}},
  })
  // toMatchObject ignores extra properties, so this needs a check of its own.
  expect(menus.remoteRoute?.ERP[0]).not.toHaveProperty('hiddenStack')
})

// The first two cases fail while the file is fetched or read, the last two when its content is
// checked, hence the two messages. One bad entry is enough to reject the whole file.
test.each([
  ['missing', undefined, '获取远程路由失败'],
  ['no JSON', '<html>', '获取远程路由失败'],
  ['no list of entries', {ERP: {route: 'DepartDocument'}}, '获取动态路由失败'],
  ['an entry without a route', {ERP: [document, {...document, route: undefined}]}, '获取动态路由失败'],
])('the built-in menu comes back when the delivered one is %s', async (_, router, log) => {
  // Starts from a delivered menu, so that null proves a reset and not just an untouched store.
  useRemoteRouteStore.getState().setRemoteRoute({ERP: []})
  expect((await refreshWith({'/router.json': router})).remoteRoute).toBeNull()
  expect(warn.mock.calls.map(([text]) => text)).toContain(log)
})
