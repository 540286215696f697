/*
 * Lists, for each kind of permission, the words shown to the person, the storage key and the
 * system permissions needed on either platform. Where Android's list depends on the API level, a
 * getter picks it when it is read, so loading the table doesn't ask for the level. The callers
 * choose the platform's list by the key `android` or `ios`.
 */
import {type Permission, permissions} from '@tamo/phone/permissions'
import {android, forFiles, ios} from '@tamo/phone/permissions/named'

export type PermissionType = 'location' | 'camera' | 'photo' | 'bluetooth' | 'storage' | 'microphone'

export type PermissionDescription = {
  title: string
  message: string
  /**
   * Only the stem of the key; the steps add a suffix to it. Changing it makes the app forget who
   * has agreed.
   */
  storageKey: string
  permissions: {android: Permission[]; ios: Permission[]}
}

/** Android has other permissions for the same thing from an API level on. */
const changingAt = (level: number, before: Permission[], after: Permission[], onIos: Permission[]) => ({
  get android() {
    return permissions.apiLevel() < level ? before : after
  },
  ios: onIos,
})

/**
 * The Record type demands an entry for each PermissionType, and resetting all agreements walks
 * these keys, so a new kind is covered by both.
 */
export const PERMISSION_DESCRIPTIONS: Record<PermissionType, PermissionDescription> = {
  location: {
    title: '位置权限',
    message:
      '我们需要获取您的位置信息用于：\n\n• 显示配送门店与您的距离\n• 推荐附近的门店\n• 优化配送服务\n\n您的位置信息仅用于配送服务，不会用于其他用途。',
    storageKey: 'location_permission',
    permissions: {android: android('ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION'), ios: ios('LOCATION_WHEN_IN_USE')},
  },
  camera: {
    title: '相机权限',
    message:
      '我们需要使用相机权限用于：\n\n• 扫描二维码\n• 拍摄商品照片\n• 上传凭证图片\n\n您的照片仅用于业务处理，不会用于其他用途。',
    storageKey: 'camera_permission',
    permissions: {android: android('CAMERA'), ios: ios('CAMERA')},
  },
  photo: {
    title: '相册权限',
    message:
      '我们需要访问相册权限用于：\n\n• 选择图片上传\n• 保存图片到相册\n• 读取二维码图片\n\n您的相册内容仅用于业务处理，不会用于其他用途。',
    storageKey: 'photo_permission',
    permissions: changingAt(33, android('READ_EXTERNAL_STORAGE'), android('READ_MEDIA_IMAGES'), ios('PHOTO_LIBRARY')),
  },
  bluetooth: {
    title: '蓝牙权限',
    message:
      '我们需要使用蓝牙权限用于：\n\n• 连接蓝牙打印机\n• 打印小票和标签\n• 设备配对管理\n\n蓝牙功能仅用于设备连接，不会收集其他信息。',
    storageKey: 'bluetooth_permission',
    permissions: changingAt(
      31,
      android('ACCESS_FINE_LOCATION'),
      android('BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT', 'ACCESS_FINE_LOCATION'),
      ios('BLUETOOTH'),
    ),
  },
  storage: {
    title: '存储权限',
    message:
      '我们需要访问存储权限用于：\n\n• 保存文件和图片\n• 读取本地文件\n• 缓存数据管理\n\n存储权限仅用于应用功能，不会访问您的私人文件。',
    storageKey: 'storage_permission',
    permissions: {
      // Read late for the same reason as above. The empty iOS list beside it means that a check
      // there succeeds without asking the system.
      get android() {
        return forFiles(permissions.apiLevel())
      },
      ios: [],
    },
  },
  microphone: {
    title: '麦克风权限',
    message: '我们需要使用麦克风权限用于：\n\n• 语音输入\n \n麦克风权限仅在您主动使用时启用，不会后台录音。',
    storageKey: 'microphone_permission',
    permissions: {android: android('RECORD_AUDIO'), ios: ios('MICROPHONE')},
  },
}
