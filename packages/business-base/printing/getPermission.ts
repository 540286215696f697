import {bluetooth} from '@tamo/phone/bluetooth'
import {permissions} from '@tamo/phone/permissions'
import {android} from '@tamo/phone/permissions/named'

const location = android('ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION')
const [connecting, ...searching] = android('BLUETOOTH_CONNECT', 'BLUETOOTH_SCAN', 'BLUETOOTH_ADVERTISE')

async function requestMissing() {
  const wanted = permissions.apiLevel() > 23 ? [...location, connecting, ...searching] : location
  const states = await Promise.all(wanted.map(permission => permissions.check(permission)))
  const missing = wanted.filter((_, place) => states[place] === 'denied')
  if (missing.length) await permissions.request(...missing)
}

async function switchOn(permissionsAnswered: Promise<unknown>) {
  // Without this one, Android refuses to ask for Bluetooth itself.
  if ((await permissions.check(connecting)) === 'denied') await permissionsAnswered
  if (await bluetooth.isPoweredOff()) await bluetooth.switchOn()
}

let running: Promise<unknown> | undefined

/** Android's. It runs beside a print job; jobs that come together share its questions. */
export function getPermission() {
  if (running) return
  const log = (error: unknown) => console.warn('Preparing Bluetooth for the printer failed', error)
  const answered = requestMissing().catch(log)
  running = Promise.all([answered, switchOn(answered).catch(log)]).then(() => {
    running = undefined
  })
}

/** Settles when the person has answered the phone's own questions. */
export const permissionAnswered = () => running
