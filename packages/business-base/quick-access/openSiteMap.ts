import {hasRight} from '@tamo/core/permissions'
import {mapLaunchParams} from '@tamo/core/site-development'
import {startPage} from '@tamo/phone/analytics/startPage'
import {PushNativeMapManager} from '@tamo/phone/site-map'

export const SITE_MAP = '插旗系统'

/** The native screen doesn't tell when it is up; a second tap meanwhile would open another. */
const OPENING_MS = 800
let opening = false

export function openSiteMap() {
  if (opening) return
  opening = true
  setTimeout(() => {
    opening = false
  }, OPENING_MS)
  startPage(SITE_MAP)
  PushNativeMapManager?.OpenAMap(mapLaunchParams({queryHouseDoor: hasRight(['小区户数及大门视野', '查询'])}))
}
