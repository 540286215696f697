import {http} from '@tamo/core/requests'
import type {UserProfile} from '@tamo/core/session'
import {BuildConfig, settings} from '@tamo/core/settings'
import type {Given} from '@tamo/theme/entries'
import {createCustomerService} from './calls'
import {type GrayConfiguration, isUserInGrayRelease} from './gray'

export * from './calls'

/** Whether the person may chat with the customer service yet. Never fails. */
export async function getGrayByPhone(user?: Given<UserProfile> | null) {
  if (BuildConfig.ENV !== 'PROD') return true
  if (user?.user_type !== 'USER') return false
  if (user.company_id === 1001) return true
  const phone = String(user.tel)
  if (!/^1\d{10}$/.test(phone)) return false
  try {
    const {status, data} = await http<GrayConfiguration>({
      url: `${settings.imGrayUrl}/icon/GrayConfiguration.JSON`,
      headers: {'Cache-Control': 'no-cache', Pragma: 'no-cache', Expires: '0'},
      // The button that waits for this is locked meanwhile.
      timeout: 10_000,
    })
    const userType = user.inner_user ? 'internal' : 'external'
    return status === 200 && isUserInGrayRelease({phone, userType, orgId: user.org_id ?? undefined}, data)
  } catch (error) {
    console.warn('the gray release of the chat could not be read', error)
    return false
  }
}

// Remote applications find them here.
globalThis.IMCustomerService = {getGrayByPhone, createCustomerService}

// Only for remote applications.

export {createAxiosByinterceptors} from './client'
export * from './files'
export {isInGray, isUserInGrayRelease} from './gray'
