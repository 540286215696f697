import {whichPhone} from '../device'
import {fetchable} from '../file-system/address'

/** An address for the phone's browser or another app. Apps on Android read a link as it was written. */
export const openable = (address: string) => (whichPhone() === 'ios' ? fetchable(address) : address.trim())
