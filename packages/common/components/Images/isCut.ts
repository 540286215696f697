import {permissions} from '@tamo/phone/permissions'
import {Image} from 'react-native'
import type {Size} from './zoom'

/** About the most that Android draws at once. */
const MOST_PIXELS = 25_000_000

/** Whether Android shows a long picture, such as a receipt, too small to be read, and could draw all of it. */
export async function isCut(address: string, {width, height}: Size) {
  if (height <= 3 * width || permissions.apiLevel() < 28) return false
  const whole = await Image.getSize(address)
  return whole.width > width && whole.width * whole.height <= MOST_PIXELS
}
