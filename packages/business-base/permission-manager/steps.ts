/*
 * Leads a permission from the app's own explanation to the system's question and, when that is
 * blocked, to the settings. The agreement to the explanation is stored and is separate from the
 * system's grant: it decides whether the explanation is shown again, not whether the permission is
 * held. `requestPermission` ties the steps together, while `checkPermission` looks at the system
 * alone and shows nothing.
 */
import {jsonStorage} from '@tamo/core/storage'
import {whichPhone} from '@tamo/phone/device'
import {permissions} from '@tamo/phone/permissions'
import {Alert} from 'react-native'
import {PERMISSION_DESCRIPTIONS, type PermissionType} from './descriptions'

/**
 * For the camera this gives 'camera_permission_user_agreed'.
 */
const agreementKey = (type: PermissionType) => `${PERMISSION_DESCRIPTIONS[type].storageKey}_user_agreed`
const permissionsOf = (type: PermissionType) => PERMISSION_DESCRIPTIONS[type].permissions[whichPhone()]

/**
 * A promise settles once, so a dismissal reported after a button press can't change the answer.
 */
const agreesInSystemAlert = (title: string, message: string, yes: string) =>
  new Promise<boolean>(answer =>
    Alert.alert(
      title,
      message,
      [
        {text: '取消', style: 'cancel', onPress: () => answer(false)},
        {text: yes, onPress: () => answer(true)},
      ],
      // On Android the next dialog dismisses this one.
      {cancelable: false, onDismiss: () => answer(false)},
    ),
  )

export async function showPermissionAlert(type: PermissionType) {
  const {title, message} = PERMISSION_DESCRIPTIONS[type]
  const agreed = await agreesInSystemAlert(title, message, '允许')
  console.log(`permission ${type}: explained, agreed ${agreed}`)
  // Not awaited: if saving fails, the request goes on and the explanation merely comes again next
  // time. A refusal isn't stored, so it also leads to a new explanation.
  if (agreed) jsonStorage.setItem(agreementKey(type), 'true').catch(error => console.warn(`permission ${type}`, error))
  return agreed
}

export async function showGoToSettingsAlert(type: PermissionType) {
  const {title} = PERMISSION_DESCRIPTIONS[type]
  if (await agreesInSystemAlert('需要权限', `请在设置中开启${title}，以便使用此功能。`, '去设置'))
    permissions.openSettings().catch(error => console.warn('the settings did not open', error))
}

export async function requestPermission(type: PermissionType) {
  // A failed read counts as no agreement, which costs one more explanation but doesn't stop the
  // request.
  const agreement = await jsonStorage.getItem(agreementKey(type)).catch(() => undefined)
  if (agreement !== 'true' && !(await showPermissionAlert(type))) return false
  for (const permission of permissionsOf(type)) {
    const before = await permissions.check(permission)
    // Only 'denied' can still be asked for; asking moves it to a new state, while any other state
    // is kept as it is.
    const [state] = before === 'denied' ? await permissions.request(permission) : [before]
    console.log(`permission ${type}: ${permission} was ${before}, is ${state}`)
    if (state === 'blocked') await showGoToSettingsAlert(type)
    // One refusal ends the loop, so the permissions after it aren't asked for.
    if (state === 'blocked' || (before === 'denied' && state !== 'granted')) return false
  }
  return true
}

export async function checkPermission(type: PermissionType) {
  // Stricter than the request: whatever isn't 'granted' fails. An empty list passes.
  for (const permission of permissionsOf(type)) if ((await permissions.check(permission)) !== 'granted') return false
  return true
}

/**
 * Forgets the app's own record; the system's grant stays.
 */
export const resetPermissionAgreement = (type: PermissionType) => jsonStorage.removeItem(agreementKey(type))

export async function resetAllPermissionAgreements() {
  for (const type of Object.keys(PERMISSION_DESCRIPTIONS)) await resetPermissionAgreement(type as PermissionType)
}
