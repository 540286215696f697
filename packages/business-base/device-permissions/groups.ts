/*
 * Translates a group such as `camera` into the system permissions it needs on this phone.
 * `permissionsOf` picks the table by platform, then by iOS major version or Android API level, and
 * builds it anew at each call. The order within a group is the order of the prompts.
 */
import {deviceFacts, whichPhone} from '@tamo/phone/device'
import {type Permission, permissions} from '@tamo/phone/permissions'
import {android, forFiles, ios} from '@tamo/phone/permissions/named'

export type Group = 'storage' | 'photo' | 'microphone' | 'camera' | 'location' | 'bluetooth'

function androidGroups(level: number): Record<Group, Permission[]> {
  const storage = forFiles(level)
  // The microphone and the camera need no access to photos.
  const files = level < 33 ? storage : []
  const nearby = level > 30 ? android('BLUETOOTH_SCAN', 'BLUETOOTH_ADVERTISE', 'BLUETOOTH_CONNECT') : []
  // Below level 33 `files` is the same array as `storage`. `reverse` works in place, so it gets a
  // copy; otherwise the storage and photo groups would share its order.
  return {
    storage,
    photo: [...android('CAMERA'), ...storage],
    microphone: [...files, ...android('RECORD_AUDIO')],
    camera: [...android('CAMERA'), ...[...files].reverse()],
    location: android('ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION'),
    bluetooth: [...nearby, ...android('ACCESS_FINE_LOCATION')],
  }
}

/**
 * An empty group passes both check and request without a prompt. Version "12.4" is read as 12, so
 * Bluetooth needs nothing there, and 13 is the first to ask.
 */
const iosGroups = (version: number): Record<Group, Permission[]> => ({
  storage: [],
  photo: ios('PHOTO_LIBRARY'),
  microphone: ios('MICROPHONE', 'PHOTO_LIBRARY'),
  camera: ios('CAMERA'),
  location: ios('LOCATION_WHEN_IN_USE'),
  bluetooth: version > 12 ? ios('BLUETOOTH') : [],
})

/** This phone's permissions of a group, in the order in which they are asked for. */
export const permissionsOf = (group: Group) =>
  whichPhone() === 'ios'
    ? iosGroups(Number.parseInt(deviceFacts.systemVersion, 10))[group]
    : androidGroups(permissions.apiLevel())[group]
