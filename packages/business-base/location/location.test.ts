/*
 * Checks what `init` leaves in the system store and how often it asks, for users on the silent
 * list and without such a list. The permission manager is a mock that refuses, while sign-in,
 * storage and store are the real modules, so each test begins with a new sign-in and an empty
 * position.
 */
import {authModel} from '@tamo/core/session'
import {getSystemStore} from '@tamo/core/stores'
import {AMapSdk} from '@tamo/phone/location'
import {setPermission} from '@tamo/phone/permissions/states.web'
import {updateApi} from '@tamo/remote/update-api'
import {renderHook} from '@testing-library/react'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {useGetLocationInfo} from '.'

/**
 * The hook keeps no state, so one `init` serves all the tests.
 */
const {init} = renderHook(useGetLocationInfo).result.current
const position = () => getSystemStore().getState().position
const configure = (config: object) => vi.spyOn(updateApi, 'requestApkConfig').mockResolvedValue(config as never)
const requestPermission = vi.fn()
vi.stubGlobal('PermissionManager', {requestPermission})

async function signIn() {
  await authModel.logout()
  authModel.setUserInfos({id: 111})
}

beforeEach(async () => {
  await signIn()
  getSystemStore().getState().setPosition({})
  setPermission('location', 'granted')
  requestPermission.mockReset().mockResolvedValue(false)
})
afterEach(() => void vi.restoreAllMocks())

test('a silent user is asked once for each sign-in', async () => {
  configure({android: {silentUserIds: [111]}})
  setPermission('location', 'denied')
  await init()
  // The manager's refusal ends the first run before anything is located.
  expect(position()).toEqual({})
  await init()
  // The second run finds the stored mark and locates without asking; the denied permission gives
  // Beijing.
  expect(position()).toEqual({adcode: '110000', city: '北京'})
  expect(requestPermission).toHaveBeenCalledTimes(1)
  await signIn()
  await init()
  // The new sign-in no longer has the mark, so the question comes again.
  expect(requestPermission).toHaveBeenCalledTimes(2)
})

test('without a list everybody is located, and an unreadable place leaves the position', async () => {
  configure({})
  await init()
  // Polls because `init` returns before the position is stored.
  await expect
    .poll(position)
    .toMatchObject({address: '广东省深圳市南山区科苑路15号', currentName: '广东省深圳市南山区'})

  configure({android: {silentUserIds: [111]}})
  // The JSON is cut short, so parsing throws and the position must survive.
  vi.spyOn(AMapSdk, 'getLocation').mockResolvedValue('{"t":22')
  await init()
  // The first run only asks and stores the mark; this second one reaches the unreadable reply.
  await init()
  expect(position()).toMatchObject({city: '深圳市'})
})
