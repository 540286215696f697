import {authModel} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {showToast} from '@tamo/theme/floating'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {getExpectedDate, uploadFiles} from '.'

const phone = vi.hoisted(() => ({kind: 'android'}))
vi.mock('@tamo/phone/device', async original => ({...(await original<object>()), whichPhone: () => phone.kind}))
vi.mock('@tamo/theme/floating', () => ({showToast: vi.fn()}))

const PICKED = 'blob:picked'
const service = vi.fn<(address: string, request: RequestInit) => Response>()

beforeEach(() => {
  phone.kind = 'android'
  vi.stubGlobal('fetch', async (address: string, request: RequestInit) =>
    address === PICKED ? new Response('bytes') : service(address, request),
  )
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.clearAllMocks()
})

test('a file travels with its fields, its query escaped', async () => {
  authModel.setUserInfos({access_token: 'token'})
  service.mockReturnValue(Response.json({code: 0, msg: '', data: {url: '/a.jpg'}}))

  const stored = await uploadFiles({path: PICKED}, 7, '/kms/upload', {name: 'a&b=c 图.jpg', refId: 7}, {kind: 'photo'})

  expect(stored).toEqual({url: '/a.jpg'})
  const [address, request] = service.mock.calls[0]
  expect(address.startsWith(`${settings.apiUrl}/kms/upload?`)).toBe(true)
  expect(Object.fromEntries(new URL(address).searchParams)).toEqual({name: 'a&b=c 图.jpg', refId: '7'})
  expect(request.headers).toEqual({'Access-Token': 'token', 'Api-Version': '1.5.0'})
  const form = request.body as FormData
  expect([...form.keys()]).toEqual(['file', 'kind'])
  expect(form.get('file')).toMatchObject({name: 'tamo_default.jpg', size: 5})
})

test.each([
  ['android', [['文件过大', {duration: 3500}]]],
  ['ios', []],
])('a refusal on %s fails with the message of the service', async (kind, toasts) => {
  phone.kind = kind
  service.mockImplementation(() => Response.json({code: 1, msg: '文件过大', data: {url: '/a.jpg'}}))
  await expect(uploadFiles({path: PICKED}, 7, '/kms/upload')).rejects.toBe('文件过大')
  expect(vi.mocked(showToast).mock.calls).toEqual(toasts)
})

test('a reply that can not be read fails', async () => {
  service.mockReturnValue(new Response('<html>'))
  await expect(uploadFiles({path: PICKED}, 7, '/kms/upload')).rejects.toThrow()
})

test('the delivery date follows the terms of the store', async () => {
  vi.setSystemTime(new Date('2024-05-15T16:00:00'))
  authModel.setUserInfo({store_info: {delivery_day: '15:30', delivery_rule: -1}})
  expect(await getExpectedDate()).toBe('2024-05-18')
  vi.useRealTimers()
})
