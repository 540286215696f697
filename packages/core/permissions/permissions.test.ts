import {authModel} from '@tamo/core/session'
import {showToast} from '@tamo/theme/floating'
import {beforeEach, expect, test, vi} from 'vitest'
import {type HasAuthSpec, hasRight} from '.'
import {meets} from './meets'

vi.mock('@tamo/theme/floating', async original => ({...(await original<object>()), showToast: vi.fn()}))

const authorities = [
  {id: 100161, path: '门店补货单', action: '查询', app_type: 'SCM'},
  {id: 0, path: '门店补货单', action: '审核', app_type: 'ERP'},
  {id: '100170', path: '门店补货单', action: '编辑', app_type: 'ERP'},
  {id: '1234567890123456789', path: '门店补货单', action: '分享', app_type: 'ERP'},
]
const order: HasAuthSpec = ['门店补货单', '查询']
const refused: HasAuthSpec = ['门店补货单', '删除']

beforeEach(() => {
  vi.mocked(showToast).mockClear()
  authModel.setUserInfos({id: 1, authorities})
})

const idRefused = '您没有权限'
const pairRefused = '您没有门店补货单删除权限'

test.each<[spec: HasAuthSpec | undefined, appType: string | undefined, holds: boolean, toasts: string[]]>([
  [undefined, '', false, []],
  [true, '', true, []],
  [0, '', false, []],
  [100161, 'ERP', true, []],
  [100170, '', true, []],
  [100162, '', false, [idRefused]],
  [Number('1234567890123456789'), '', true, []],
  ['1234567890123456789', '', true, []],
  ['1234567890123456788', '', false, [idRefused]],
  [order, '', true, []],
  [order, 'SCM', true, []],
  [order, 'ERP', false, ['您没有门店补货单查询权限']],
  [refused, '', false, [pairRefused]],
  [{op: 'and', children: []}, '', true, []],
  [{op: 'and', children: [order, refused, 100162]}, '', false, [pairRefused]],
  [{op: 'or', children: []}, '', false, []],
  [{op: 'or', children: [100162, {op: 'and', children: [order, 100161]}, refused]}, '', true, [idRefused]],
  [{op: 'and'} as unknown as HasAuthSpec, '', false, []],
])('%j of system %j: %s', (spec, appType, holds, toasts) => {
  expect(hasRight(spec, true, appType)).toBe(holds)
  expect(vi.mocked(showToast).mock.calls.flat()).toEqual(toasts)
})

test('without rights only a missing id is told; without a person nothing holds', () => {
  authModel.setUserInfos({})
  expect([true, 100161, order].map(spec => hasRight(spec as HasAuthSpec, true))).toEqual([true, false, false])
  expect(vi.mocked(showToast).mock.calls.flat()).toEqual([idRefused])
  expect(meets(true, undefined)).toBe(false)
})

test('rights that change count from the next question on', () => {
  const growing = [...authorities]
  authModel.setUserInfos({id: 1, authorities: growing})
  expect(hasRight(refused)).toBe(false)
  growing.push({id: 3, path: '门店补货单', action: '删除', app_type: 'SCM'})
  expect(hasRight(refused)).toBe(true)
  authModel.setUserInfos({id: 1, authorities: [authorities[0], authorities[1], authorities[0]]})
  expect(hasRight(refused)).toBe(false)
})
