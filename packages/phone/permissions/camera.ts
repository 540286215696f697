import {whichPhone} from '../device'
import {permissions} from '../permissions'

/** Asks the person where the system still does. */
export async function mayUseCamera() {
  const [state] = await permissions.request(`${whichPhone()}.permission.CAMERA`)
  return state === 'granted'
}
