import {openRoute} from '@tamo/core/navigation'
import {mapLaunchParams} from '@tamo/core/site-development/mapLaunch'
import {afterInteractions} from '@tamo/phone/interactions'
import {PushNativeMapManager} from '@tamo/phone/site-map'
import type {NativeMapLaunchParams} from '@tamo/phone/site-map/types'
import {fieldsIn} from '../fieldsIn'
import type {PageContext, PageService} from '../types'

const mapView = 'RemoteAppSds.MapView'

function jumpToPage(data: unknown) {
  const {routeName, paramData} = fieldsIn(data)
  const params = fieldsIn(paramData)
  const record = () => {
    const own = {pointId: fieldsIn(params.params).business_key, appproveParams: params.params}
    return mapLaunchParams(own as Partial<NativeMapLaunchParams>)
  }
  if (routeName === 'BusinessDistrictDetail') PushNativeMapManager?.OpenBusinessDetail(record())
  else if (routeName === 'PointPlanDetail') PushNativeMapManager?.OpenPointDetail(record())
  else if (routeName && typeof routeName === 'string') openRoute(routeName, params)
}

function openMap(data: unknown) {
  const {point, name, address} = fieldsIn(data)
  if (!point) return
  const {longitude, latitude} = fieldsIn(point)
  const selected = {name, longitude, latitude, location: name, address}
  openRoute(mapView, {longitude, latitude, selected, disabled: true, flagCenter: true})
}

/** A native module that is handed something else than a record ends the app. */
const natively = (screen: 'LookAMapPoint' | 'NativeVideoPlayer') => (data: unknown) => {
  const record = fieldsIn(data)
  if (Object.keys(record).length) afterInteractions(() => PushNativeMapManager?.[screen](record))
}

/** The screens that a page may open: the app's, and the native ones. */
export const otherScreens = ({sendMessageToH5}: PageContext): PageService['operations'] => ({
  jumpToPage,
  hrsNavigate: data => openRoute('RemoteAppHrs.HRS_H5_PAGE', fieldsIn(data)),
  openMap,
  selectMap(data) {
    const request = fieldsIn(data)
    // Coordinates belong to the place at which the map opens, and so does what is said beside them.
    const {longitude, latitude, name, address, ...others} = request
    const kept = longitude === undefined && latitude === undefined ? request : others
    const onSelect = (point: object) => sendMessageToH5('getSeletPointResult', {...point, ...kept})
    openRoute(mapView, {...request, onSelect})
  },
  lookPointAmap: natively('LookAMapPoint'),
  nativeVideoPlayer: natively('NativeVideoPlayer'),
})
