/*
 * Checks permission requests from the call to the answer, by pressing the buttons of the prompts
 * and alerts on the screen. The API level and the state of each permission are set beforehand, as
 * together they decide which prompts appear. A request is started without waiting for it, the
 * buttons are pressed, and only then is its answer awaited, since it cannot settle while a prompt
 * is open.
 */
import {$modalAlert} from '@tamo/common/components/ModalAlert'
import {permissions} from '@tamo/phone/permissions'
import {apiLevel, setPermission} from '@tamo/phone/permissions/states.web'
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {permissionManager} from '../permission-manager'
import {devicePermissions} from '.'

/**
 * Waits for the button to appear, and fails if none does or if several carry the name.
 */
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', {name}))

beforeEach(() => {
  localStorage.clear()
  render(<FloatingHost />)
})
afterEach(() => void vi.restoreAllMocks())

// Level 30 asks for the album before the microphone, as files belong to that group below 33; level
// 34 asks for the microphone alone. Bluetooth has a prompt of its own from level 31.
test.each([
  [30, 'requestPhotoPermission', ['camera', 'album']],
  [34, 'requestPhotoPermission', ['camera', 'album']],
  [30, 'requestMIcPermission', ['album', 'microphone']],
  [34, 'requestMIcPermission', ['microphone']],
  [34, 'requestCameraPermission', ['camera']],
  [34, 'requestStoragePermission', ['album']],
  [30, 'requestBluetoothPermission', ['location']],
  [31, 'requestBluetoothPermission', ['bluetooth', 'location']],
] as const)('at level %i %s is granted after prompts for %j', async (level, operation, topics) => {
  apiLevel.set(level)
  for (const topic of ['camera', 'album', 'microphone', 'location', 'bluetooth'] as const)
    setPermission(topic, 'denied')
  const answer = devicePermissions[operation]()
  // Only the number of topics counts here. With a prompt too few a press finds no button; with one
  // too many the answer never comes.
  for (const _ of topics) await press('允许')
  expect(await answer).toBe(true)
})

test('a request waits for the open prompt instead of passing for blocked', async () => {
  setPermission('camera', 'denied')
  setPermission('location', 'denied')
  // Both requests start before either prompt is answered, so the second meets the first one's open
  // prompt.
  const answers = [devicePermissions.requestCameraPermission(), devicePermissions.requestLocationPermission()]
  for (const _ of answers) await press('允许')
  expect(await Promise.all(answers)).toEqual([true, true])
})

test('refused for good, the alert leads to the settings; behind another alert the answer still comes', async () => {
  setPermission('camera', 'blocked')
  const answer = devicePermissions.requestCameraPermission()
  await screen.findByText('当前相机权限已关闭,前往设置开启')
  await press('确认')
  expect(await answer).toBe(false)

  // With another alert already open, the request's own question cannot be answered yet. The answer
  // still comes, because `obtain` does not wait for that question when a permission is blocked.
  act(() => $modalAlert('别的事'))
  expect(await devicePermissions.requestCameraPermission()).toBe(false)
  await press('取消')
  await press('全部允许')
  expect(await devicePermissions.checkCameraPermission()).toBe(true)
})

test('a limited permission fails the check and passes the request; a failing service answers false', async () => {
  // A check accepts only `granted`, whereas a request stops only at `unavailable`, `blocked` or
  // `denied`, so `limited` gets through.
  const check = vi.spyOn(permissions, 'check').mockResolvedValue('limited')
  const answers = () =>
    Promise.all([devicePermissions.checkPhotoPermission(), devicePermissions.requestPhotoPermission()])
  expect(await answers()).toEqual([false, true])
  check.mockRejectedValue(new Error('no activity'))
  expect(await answers()).toEqual([false, false])
})

test('the manager explains until the person agrees, and below level 33 asks for the photos too', async () => {
  apiLevel.set(30)
  setPermission('album', 'denied')
  // Starts a request, presses the given buttons in order and returns the answer.
  async function ask(...buttons: string[]) {
    const answer = permissionManager.requestPermission('photo')
    for (const name of buttons) await press(name)
    return answer
  }
  expect(await ask('取消')).toBe(false)
  // The first press accepts the explanation, the second refuses the system's prompt.
  expect(await ask('允许', '禁止')).toBe(false)
  // One press is enough now: the explanation was accepted before, so this answers the system's
  // prompt.
  expect(await ask('允许')).toBe(true)
  expect(await permissionManager.checkPermission('storage')).toBe(true)
  setPermission('album', 'blocked')
  // Being sent to the settings counts as a refusal, even though everything is allowed there.
  expect(await ask('去设置', '全部允许')).toBe(false)
  await permissionManager.resetAllPermissionAgreements()
  // Once the agreements are reset, the explanation appears again.
  expect(await ask('取消')).toBe(false)
})
