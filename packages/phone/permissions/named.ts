import type {AndroidPermission, IosPermission, Permission} from './types'

export const android = (...names: AndroidPermission[]) => names.map((name): Permission => `android.permission.${name}`)

export const ios = (...names: IosPermission[]) => names.map((name): Permission => `ios.permission.${name}`)

/** What gives access to people's files at this level of Android, which never grants the permissions of other levels. */
export function forFiles(level: number) {
  if (level >= 33) return android('READ_MEDIA_IMAGES')
  return level < 30 ? android('READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE') : android('READ_EXTERNAL_STORAGE')
}
