import type {PermissionType} from './descriptions'

// The manager is there from the start; its texts and steps come when it is first asked.
const steps = () => import('./steps')

let instance: PermissionManager | undefined

/** Explains once what a permission is for, then has the system ask for it. Remote applications find it as a global. */
export class PermissionManager {
  static getInstance() {
    instance ??= new PermissionManager()
    return instance
  }

  requestPermission = async (type: PermissionType) => (await steps()).requestPermission(type)
  checkPermission = async (type: PermissionType) => (await steps()).checkPermission(type)
  showPermissionAlert = async (type: PermissionType) => (await steps()).showPermissionAlert(type)
  showGoToSettingsAlert = async (type: PermissionType) => (await steps()).showGoToSettingsAlert(type)
  resetPermissionAgreement = async (type: PermissionType) => (await steps()).resetPermissionAgreement(type)
  resetAllPermissionAgreements = async () => (await steps()).resetAllPermissionAgreements()
}

export const permissionManager = PermissionManager.getInstance()
