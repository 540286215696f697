/*
 * Tests the account helpers with the transfer, the system toast and the kind of phone under
 * control. The upload cases follow a request from its arguments to the address, headers and form,
 * then the ways in which a reply can fail. The last case fixes the clock to check the delivery
 * date.
 */
import {authModel} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {showSystemToast} from '@tamo/phone/system-toast'
import {transfer} from '@tamo/phone/transfer'
import {beforeEach, expect, test, vi} from 'vitest'
import {getExpectedDate, uploadFiles} from '.'

/**
 * An object, so that a test can change the kind after the mock has been set up.
 */
const phone = vi.hoisted(() => ({kind: 'android'}))
// The rest of the device module stays real; only whichPhone is replaced.
vi.mock('@tamo/phone/device', async original => ({...(await original<object>()), whichPhone: () => phone.kind}))
vi.mock('@tamo/phone/system-toast', () => ({showSystemToast: vi.fn()}))
vi.mock('@tamo/phone/transfer', () => ({transfer: vi.fn()}))

const PICKED = 'file:///picked/a.jpg'
const service = vi.mocked(transfer)
const answer = (text: string) => service.mockResolvedValue({status: 200, headers: {}, text})

beforeEach(() => {
  phone.kind = 'android'
  vi.clearAllMocks()
})

test('a file travels with its fields, its query escaped', async () => {
  authModel.setUserInfos({access_token: 'token'})
  answer(JSON.stringify({code: 0, msg: '', data: {url: '/a.jpg'}}))

  // The second argument is only logged; the refId that travels is the one in the query.
  const stored = await uploadFiles({path: PICKED}, 7, '/kms/upload', {name: 'a&b=c 图.jpg', refId: 7}, {kind: 'photo'})

  expect(stored).toEqual({url: '/a.jpg'})
  const [{url, headers, body}] = service.mock.calls[0]
  expect(url.startsWith(`${settings.apiUrl}/kms/upload?`)).toBe(true)
  expect(Object.fromEntries(new URL(url).searchParams)).toEqual({name: 'a&b=c 图.jpg', refId: '7'})
  expect(headers).toEqual({'Access-Token': 'token', 'Api-Version': '1.5.0'})
  // The name in the query does not rename the file, which carries no filename of its own and so
  // gets the default.
  expect(body).toMatchObject({form: {file: {path: PICKED, name: 'tamo_default.jpg'}, fields: {kind: 'photo'}}})
})

// The code decides before the data: the address in this reply is ignored. Both phones reject with
// the bare message, but only Android shows it.
test.each([
  ['android', [['文件过大', {long: true}]]],
  ['ios', []],
])('a refusal on %s fails with the message of the service', async (kind, toasts) => {
  phone.kind = kind
  answer(JSON.stringify({code: 1, msg: '文件过大', data: {url: '/a.jpg'}}))
  await expect(uploadFiles({path: PICKED}, 7, '/kms/upload')).rejects.toBe('文件过大')
  expect(vi.mocked(showSystemToast).mock.calls).toEqual(toasts)
})

test('a reply that can not be read fails', async () => {
  answer('<html>')
  await expect(uploadFiles({path: PICKED}, 7, '/kms/upload')).rejects.toThrow()
})

test('the delivery date follows the terms of the store', async () => {
  // The date depends on the present moment, here half an hour past the store's 15:30.
  vi.setSystemTime(new Date('2024-05-15T16:00:00'))
  authModel.setUserInfo({store_info: {delivery_day: '15:30', delivery_rule: -1}})
  expect(await getExpectedDate()).toBe('2024-05-18')
  vi.useRealTimers()
})
