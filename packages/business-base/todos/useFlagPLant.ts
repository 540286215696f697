/*
 * Listens for one event of the phone and turns its data into the parameters of a navigation. The
 * data may be JSON text or an object; what yields no record is dropped silently, and `getLists`
 * later passes a copy of the record back under the same action.
 */
import {rootNavigation} from '@tamo/core/navigation'
import {parseJson} from '@tamo/core/requests/json'
import {on} from '@tamo/phone/events'
import {FlagPlantManager} from '@tamo/phone/site-map'
import {useEffect} from 'react'

export const FLagPlantAction = {BUSINESS_DISTRICT_FOLLOW_RECORD: 'BUSINESS_DISTRICT_FOLLOW_RECORD'} as const

const action = FLagPlantAction.BUSINESS_DISTRICT_FOLLOW_RECORD

function recordOf(data: unknown) {
  try {
    // Missing data counts as an empty record and still opens the screen.
    const record: unknown = (typeof data === 'string' ? parseJson(data) : data) ?? {}
    return typeof record === 'object' && !Array.isArray(record) ? record : undefined
  } catch {
    return undefined
  }
}

function addFollowUp(event?: {data?: unknown}) {
  const record = recordOf(event?.data)
  if (!record) return
  rootNavigation.navigate('RemoteAppSds.BusinessDistrictAddFollow', {
    ...record,
    isFromAndroid: true,
    flagPlantMoudleKey__: action,
    getLists: () => FlagPlantManager?.goBack(action, {...record}),
  })
}

/** Opens the follow-up screen when the native site map asks for it. Each user answers, so there is only one. */
export const useFlagPLant = () => useEffect(() => on(action, addFollowUp), [])
