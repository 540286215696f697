/*
 * Ties each permission to the topic that a person decides about and to the API levels at which it
 * can be granted. Several permissions share a topic, so one answer settles them all, while the
 * levels still tell them apart. For the album, READ_EXTERNAL_STORAGE can be granted up to level 32
 * and READ_MEDIA_IMAGES takes over at 33. The words in `topics` serve both the prompts and the
 * settings.
 */
import type {Topic} from './states.web'
import type {Permission} from './types'

/**
 * Not part of `Permission`, so the types keep it out of the public `check` and `request`; it has
 * its own pair of methods in `Permissions`.
 */
export const allFiles = 'android.permission.MANAGE_EXTERNAL_STORAGE'

/**
 * The table below is keyed by this, so a name added to `Permission` doesn't compile until it has a
 * row there.
 */
export type KnownPermission = Permission | typeof allFiles

/** Each topic's name in the settings, and what its prompt asks for. */
export const topics: Record<Topic, {name: string; wish: string}> = {
  camera: {name: '相机', wish: '拍摄照片和录制视频'},
  album: {name: '相册', wish: '访问此设备上的照片和文件'},
  microphone: {name: '麦克风', wish: '录制音频'},
  location: {name: '定位', wish: '获取此设备的位置'},
  background: {name: '后台', wish: '在后台获取此设备的位置'},
  bluetooth: {name: '蓝牙', wish: '查找并连接附近的设备'},
  notices: {name: '通知', wish: '向您发送通知'},
}

/** `since` is the first API level that knows the permission, `ended` the first that never grants it. */
export const knownPermissions: Record<KnownPermission, {topic: Topic; since?: number; ended?: number}> = {
  'android.permission.CAMERA': {topic: 'camera'},
  'android.permission.READ_EXTERNAL_STORAGE': {topic: 'album', ended: 33},
  'android.permission.WRITE_EXTERNAL_STORAGE': {topic: 'album', ended: 30},
  'android.permission.READ_MEDIA_IMAGES': {topic: 'album', since: 33},
  'android.permission.READ_MEDIA_VIDEO': {topic: 'album', since: 33},
  [allFiles]: {topic: 'album', since: 30},
  'android.permission.RECORD_AUDIO': {topic: 'microphone'},
  'android.permission.ACCESS_COARSE_LOCATION': {topic: 'location'},
  'android.permission.ACCESS_FINE_LOCATION': {topic: 'location'},
  'android.permission.ACCESS_BACKGROUND_LOCATION': {topic: 'background', since: 29},
  'android.permission.BLUETOOTH_SCAN': {topic: 'bluetooth', since: 31},
  'android.permission.BLUETOOTH_ADVERTISE': {topic: 'bluetooth', since: 31},
  'android.permission.BLUETOOTH_CONNECT': {topic: 'bluetooth', since: 31},
  'android.permission.POST_NOTIFICATIONS': {topic: 'notices', since: 33},
  'ios.permission.CAMERA': {topic: 'camera'},
  'ios.permission.PHOTO_LIBRARY': {topic: 'album'},
  'ios.permission.MICROPHONE': {topic: 'microphone'},
  'ios.permission.LOCATION_WHEN_IN_USE': {topic: 'location'},
  'ios.permission.BLUETOOTH': {topic: 'bluetooth'},
}
