import {phoneRecord} from '../simulator/index.web'
import type {Permission, PermissionState} from './types'

export const allFiles = 'android.permission.MANAGE_EXTERNAL_STORAGE'

export type KnownPermission = Permission | typeof allFiles

/** What the prompt asks for, the first API level that knows the permission, and the first that never grants it. */
export const knownPermissions: Record<KnownPermission, {subject: string; since?: number; ended?: number}> = {
  'android.permission.READ_EXTERNAL_STORAGE': {subject: '照片、媒体内容和文件', ended: 33},
  'android.permission.WRITE_EXTERNAL_STORAGE': {subject: '照片、媒体内容和文件', ended: 33},
  'android.permission.READ_MEDIA_IMAGES': {subject: '照片和视频', since: 33},
  'android.permission.READ_MEDIA_VIDEO': {subject: '照片和视频', since: 33},
  [allFiles]: {subject: '所有文件', since: 30},
  'ios.permission.PHOTO_LIBRARY': {subject: '照片'},
  'android.permission.CAMERA': {subject: '相机'},
  'ios.permission.CAMERA': {subject: '相机'},
}

export const cameraPermissions: KnownPermission[] = ['android.permission.CAMERA', 'ios.permission.CAMERA']
const albumPermissions = Object.keys(knownPermissions).filter(name => !name.endsWith('.CAMERA'))

export const apiLevel = phoneRecord('api-level', 34)

const states = phoneRecord<Partial<Record<KnownPermission, PermissionState>>>('permissions', {})

export const stateOf = (permission: KnownPermission) => states.get()[permission] ?? 'granted'

/** Of those that are named, or else of the album's. */
export function setPermissions(state: PermissionState, names: string[] = albumPermissions) {
  states.set({...states.get(), ...Object.fromEntries(names.map(name => [name, state]))})
}
