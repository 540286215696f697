import type {AndroidPermission, IosPermission, Permission} from './types'

export const android = (...names: AndroidPermission[]) => names.map((name): Permission => `android.permission.${name}`)

export const ios = (...names: IosPermission[]) => names.map((name): Permission => `ios.permission.${name}`)
