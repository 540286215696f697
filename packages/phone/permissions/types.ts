/** "denied": the system may still ask. "blocked": only its settings can change it. */
export type PermissionState = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

export type Permission =
  | `android.permission.${'READ' | 'WRITE'}_EXTERNAL_STORAGE`
  | `android.permission.READ_MEDIA_${'IMAGES' | 'VIDEO'}`
  | 'ios.permission.PHOTO_LIBRARY'
  | `${'android' | 'ios'}.permission.CAMERA`

export type Permissions = {
  /** Android's; 0 on an iPhone. */
  apiLevel(): number
  check(permission: Permission): Promise<PermissionState>
  /** Shows the system's prompt where it still asks, and gives the states afterwards. */
  request(...permissions: Permission[]): Promise<PermissionState[]>
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>
  /** Android's access to all files. Absent where the native package can't ask for it. */
  requestAllFiles?(): Promise<boolean>
}
