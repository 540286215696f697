/** "denied": the system may still ask. "blocked": only its settings can change it. */
export type PermissionState = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

export type AndroidPermission =
  | `${'READ' | 'WRITE'}_EXTERNAL_STORAGE`
  | `READ_MEDIA_${'IMAGES' | 'VIDEO'}`
  | `ACCESS_${'COARSE' | 'FINE' | 'BACKGROUND'}_LOCATION`
  | `BLUETOOTH_${'SCAN' | 'ADVERTISE' | 'CONNECT'}`
  | 'CAMERA'
  | 'RECORD_AUDIO'
  | 'POST_NOTIFICATIONS'

export type IosPermission = 'PHOTO_LIBRARY' | 'CAMERA' | 'MICROPHONE' | 'LOCATION_WHEN_IN_USE' | 'BLUETOOTH'

export type Permission = `android.permission.${AndroidPermission}` | `ios.permission.${IosPermission}`

/** Android's access to all files, which its own prompt doesn't cover: two native modules tell and ask. */
export type AllFilesCheck = {checkStorageManagerPermission(answer: (held: boolean) => void): void}
export type AllFilesRequest = {requestManageExternalStoragePermission?(): Promise<boolean>}

export type Permissions = {
  /** Android's; 0 on an iPhone. */
  apiLevel(): number
  check(permission: Permission): Promise<PermissionState>
  /** Shows the system's prompt where it still asks, and gives the states afterwards. Requests take turns. */
  request(...permissions: Permission[]): Promise<PermissionState[]>
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>
  /** Whether Android has a camera to ask for. */
  hasCamera(): boolean
  holdsAllFiles(): Promise<boolean>
  /** Android's access to all files. Absent where the native package can't ask for it. */
  requestAllFiles?(): Promise<boolean>
}
