/*
 * Checks which tabs a person's rights open, in what order, and where a key is found among them.
 * Rights go in through `authModel` and a delivered HRS menu through the remote route store. Both
 * outlive a test, so each test sets its own rights first and the menu is cleared afterwards.
 */
import {useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {authModel} from '@tamo/core/session'
import {afterEach, expect, test} from 'vitest'
import {homeTabs, placeInNewHome} from './tabs'

const right = (path: string, app_type = 'ERP', id: number | string = 1) => ({id, path, action: '查询', app_type})
const titles = () => homeTabs().map(({title}) => title)

afterEach(() => useRemoteRouteStore.setState({hrsTabRoute: null}))

// The app type matters for 会员分析, which counts under ERP only, while 单品业绩 opens the data tab from
// SCM, too.
test.each([
  [[], ['首页', '工作台']],
  [[right('会员分析', 'SCM')], ['首页', '工作台']],
  [[right('会员分析')], ['首页', '数据', '工作台']],
  [[right('单品业绩', 'SCM')], ['首页', '数据', '工作台']],
  [
    [right('APP薪资'), right('日商分析'), right('看板', 'ERP', 100205)],
    ['首页', 'HRS', '数据', '工作台', '集团'],
  ],
])('%j opens %j', (authorities, tabs) => {
  authModel.setUserInfos({id: 1, authorities})
  expect(titles()).toEqual(tabs)
})

// Without rights the order is newHome, staging, messages. `board` is not found, and its -1 becomes
// 0.
test.each([
  ['staging', 1],
  ['messages', 2],
  ['board', 0],
])('with fewer rights, %s is found at %i', (key, place) => {
  authModel.setUserInfos({id: 1, authorities: []})
  expect(placeInNewHome(key)).toBe(place)
})

test('a delivered HRS menu decides in the place of the built-in one', () => {
  authModel.setUserInfos({id: 1, authorities: [right('APP薪资')]})
  const entry = {moduleName: '', name: '合同', source: 'remote' as const}
  useRemoteRouteStore.setState({
    hrsTabRoute: [{title: '人事', children: [{...entry, isHasAuth: ['电子合同', '查询']}]}],
  })
  expect(titles()).toEqual(['首页', '工作台'])
  authModel.setUserInfos({id: 1, authorities: [right('电子合同')]})
  expect(titles()).toEqual(['首页', 'HRS', '工作台'])
})
