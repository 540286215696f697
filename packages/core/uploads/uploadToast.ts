import {whichPhone} from '@tamo/phone/device'
import {showSystemToast} from '@tamo/phone/system-toast'
import {showToast} from '@tamo/theme/floating'

/** Why a file was not taken: Android says it in its own toast. */
export const uploadToast = (text: string) =>
  whichPhone() === 'android' ? showSystemToast(text, {long: true}) : showToast(text, {position: 'top'})
