/*
 * Settles the semi-bold weight once, when the module loads.
 */
import {whichPhone} from '@tamo/phone/device'

export const semiBoldWeight = whichPhone() === 'ios' ? '500' : '600'
