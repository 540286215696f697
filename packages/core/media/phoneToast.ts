import {whichPhone} from '@tamo/phone/device'
import {showSystemToast} from '@tamo/phone/system-toast'
import {showToast} from '@tamo/theme/floating'

/** The system's toast on Android, the app's own on an iPhone. */
export const showPhoneToast = (text: string) => (whichPhone() === 'android' ? showSystemToast(text) : showToast(text))
