/*
 * Reads the account's record, then the position's, and writes the resolved layout to the home
 * store only after both have answered.
 */
import {getAccountPagediy, getPagediy} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {useHomeStore} from '@tamo/core/stores'
import {resolveLayout} from './resolveLayout'

export async function loadLayout() {
  const account = (await getAccountPagediy({})).data?.value
  const position = await getPagediy.data({position_id: authModel.state.userInfos.position_id})
  useHomeStore.setState(resolveLayout(position, account))
}
