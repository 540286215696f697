/*
 * Reports an opened page by the platform's own method, if there is one.
 */
import {AnalyticsUtil} from '@tamo/phone/analytics'
import {whichPhone} from '@tamo/phone/device'

export const startPage = (name: string) => AnalyticsUtil[whichPhone() === 'ios' ? 'onPageBegin' : 'onPageStart']?.(name)
