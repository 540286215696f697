import {expectedDelivery} from '@tamo/core/dates'
import {authModel} from '@tamo/core/session'

/** When an order placed now reaches the store of the signed-in person. */
export const getExpectedDate = async () => expectedDelivery(authModel.state.userInfo.store_info)
