/*
 * Loads the count of monthly bills and the expiry warning, and copies each answer into a store for
 * the tiles to read. Both loads need the person's right to query. Until an answer is there, the
 * stores are left as they are.
 */
import {hasRight} from '@tamo/core/permissions'
import {type RequestOptions, tellRefusal, useLoad} from '@tamo/core/requests'
import {checkExpiryWarning, countMonthBills} from '@tamo/core/requests/endpoints'
import {authModel, type UserProfile} from '@tamo/core/session'
import {bmsModal, useWarningStore} from '@tamo/core/stores'
import {sendUserType} from '@tamo/core/utilities'
import {useEffect, useState} from 'react'

/**
 * A client or supplier is billed under its own id, which monthBills still sends as store_id, with
 * merchants_type beside it.
 */
function billedId({user_type, client, supplier, store_id}: UserProfile) {
  if (user_type === 'CLIENT') return client?.id
  return user_type === 'SUPPLIER' ? supplier?.id : store_id
}

async function monthBills(_: object, options?: RequestOptions) {
  const user = authModel.state.userInfos
  const merchant = {store_id: billedId(user), merchants_type: sendUserType(user).merchants_type}
  const {code, data} = await tellRefusal(countMonthBills(merchant, options))
  // A refusal or an answer without a number becomes 0, not undefined, so it also replaces an older
  // count on the tile.
  return (code === 0 && data) || 0
}

/** Keeps the number on the tile of the monthly bills. */
export function useMonthBills() {
  const {data} = useLoad(monthBills, {}, {enabled: hasRight(['月度对账单', '查询'])})
  useEffect(() => {
    if (data !== undefined) bmsModal.getState().setMonthCount(data)
  }, [data])
}

/** Gives the operation that asks for the warning on the tile of the expiry check. Another store has it ask by itself. */
export function useExpiryWarning() {
  const store_id = authModel.use(state => state.userInfos.store_id)
  const [asked, setAsked] = useState(false)
  const {data, again} = useLoad(
    checkExpiryWarning,
    {store_id},
    {enabled: asked && hasRight(['效期检查（新）', '查询'])},
  )
  useEffect(() => {
    if (data) useWarningStore.getState().setWarningObj({num: data.num ?? 0, prompt: data.prompt ?? false})
  }, [data])
  // The first call merely enables the load, which then runs; later calls repeat it.
  return asked ? again : () => setAsked(true)
}
