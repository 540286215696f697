/*
 * Checks and requests groups of device permissions, answering with a boolean even if the
 * permission service fails. Both paths read the current states through `statesOf`; a check stops
 * there, while a request goes on to `obtain`, which prompts for one permission after another or
 * offers the settings. No state is kept here, so a change made in the settings counts at the next
 * call.
 */
import {confirm} from '@tamo/common/components/confirm'
import {whichPhone} from '@tamo/phone/device'
import {permissions} from '@tamo/phone/permissions'
import {showSystemToast} from '@tamo/phone/system-toast'
import {type Group, permissionsOf} from './groups'

const closed = (name: string) => `当前${name}权限已关闭,前往设置开启`

const texts: Record<Group, {unavailable: string; blocked: string}> = {
  photo: {unavailable: '相册功能不可用,请检查相册功能是否已开启', blocked: closed('相册')},
  microphone: {unavailable: '麦克风功能不可用,请检查麦克风权限是否已开启', blocked: closed('存储')},
  camera: {unavailable: '相机功能不可用,请检查相机功能是否已开启', blocked: closed('相机')},
  location: {unavailable: '定位功能不可用,请检查定位功能是否已开启', blocked: closed('定位')},
  bluetooth: {unavailable: '蓝牙功能不可用,请检查蓝牙功能是否已开启', blocked: closed('蓝牙')},
  storage: {unavailable: closed('存储'), blocked: closed('存储')},
}

/**
 * Returns false so that, used as a catch handler, it turns a rejection into a refusal.
 */
function failed(error: unknown) {
  console.warn('the permission service failed', error)
  return false
}

const openSettings = () => permissions.openSettings().catch(failed)

const statesOf = (group: Group) => Promise.all(permissionsOf(group).map(permission => permissions.check(permission)))

/**
 * Resolves with the person's choice and does not wait for the settings to open.
 */
async function offerSettings(text: string) {
  const agreed = await confirm({title: '提示', text})
  if (agreed) void openSettings()
  return agreed
}

/**
 * Asks for the first denied permission, then starts over with fresh states. With camera and album
 * denied it prompts for the camera, runs again, prompts for the album, and answers true on the
 * third run.
 */
async function obtain(group: Group): Promise<boolean> {
  const states = await statesOf(group)
  // `unavailable` comes first, whichever permission has it, since the settings may not help there.
  const obstacle = (['unavailable', 'blocked'] as const).find(state => states.includes(state))
  if (obstacle) {
    // Not awaited: the caller gets false at once while the question stays open.
    void offerSettings(texts[group][obstacle])
    return false
  }
  if (!states.includes('denied')) return true
  const [state] = await permissions.request(permissionsOf(group)[states.indexOf('denied')])
  if (state === 'granted' || state === 'limited') return obtain(group)
  // Unlike above, this waits for the choice. The toast appears only if the settings are declined.
  if ((await offerSettings(texts[group].blocked)) === false) showSystemToast('已禁用权限，前往设置中心打开')
  return false
}

/**
 * Stricter than a request: `limited` fails here.
 */
const check = (group: Group) => statesOf(group).then(states => states.every(state => state === 'granted'), failed)
const request = (group: Group) => obtain(group).catch(failed)

/** A check asks nobody. A request has the system ask for what is missing, and else offers the way to the settings. */
export const devicePermissions = {
  checkPhotoPermission: () => check('photo'),
  requestPhotoPermission: () => request('photo'),
  requestMIcPermission: () => request('microphone'),
  checkCameraPermission: () => check('camera'),
  // Only Android is asked beforehand whether there is a camera; without one, no prompt appears.
  async requestCameraPermission() {
    if (whichPhone() === 'ios' || permissions.hasCamera()) return request('camera')
    showSystemToast('摄像头不可用')
    return false
  },
  checkLocationPermission: () => check('location'),
  requestLocationPermission: () => request('location'),
  checkBluetoothPermission: () => check('bluetooth'),
  requestBluetoothPermission: () => request('bluetooth'),
  requestStoragePermission: () => request('storage'),
  // Asks for nothing itself. The answer is false whichever button closes the dialog, so the caller
  // has to check again later.
  async checkStorageManagerPermission() {
    if (await permissions.holdsAllFiles().catch(failed)) return true
    await confirm({title: '提示', text: '本操作需要您同意允许访问所有文件权限'})
    return false
  },
}

export default devicePermissions
