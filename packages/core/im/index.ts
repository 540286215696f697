import {http} from '@tamo/core/requests'
import {authModel, type UserProfile} from '@tamo/core/session'
import {BuildConfig, settings} from '@tamo/core/settings'
import {type GrayConfiguration, isUserInGrayRelease} from './gray'

export {isInGray, isUserInGrayRelease} from './gray'

/** The chat services have an envelope of their own; they show nothing and renew no tokens. */
async function askIm<Data>(request: Parameters<typeof http>[0]) {
  const {data: reply} = await http<{code?: number; data: Data} | null>({
    timeout: 100_000,
    withCredentials: true,
    ...request,
    headers: {'Access-Token': authModel.state.userInfos.access_token},
  })
  if (reply?.code !== 200 && reply?.code !== 0) throw reply
  return reply.data
}

/** Asks for a chat with the customer service; `userId` is the person's phone number. */
export const createCustomerService = (userId: string) =>
  askIm<{id?: number | string} | null>({
    method: 'post',
    baseURL: settings.imAssignmentUrl,
    url: '/chat/create/custormer-service',
    params: {userId},
    data: {userId},
  })

/** Whether the person may use that chat yet. Never fails. */
export async function getGrayByPhone(user?: UserProfile) {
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
    return status === 200 && isUserInGrayRelease({phone, userType, orgId: user.org_id}, data)
  } catch (error) {
    console.warn('the gray release of the chat could not be read', error)
    return false
  }
}

// Remote applications find them here.
globalThis.IMCustomerService = {getGrayByPhone, createCustomerService}
