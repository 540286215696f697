import {rootNavigation} from '@tamo/core/navigation'
import {hasRight} from '@tamo/core/permissions'
import {tellOnce} from '@tamo/core/requests'
import {noticeServer} from '@tamo/core/requests/endpoints'
import {authModel, signInNumber} from '@tamo/core/session'
import {BuildConfig} from '@tamo/core/settings'
import {clueRoute, mapLaunchParams} from '@tamo/core/site-development'
import {PushNativeMapManager} from '@tamo/phone/site-map'
import {showToast} from '@tamo/theme/floating'
import {Alert} from 'react-native'
import type {PushPayload} from './payload'
import {rowFor} from './targets'

function unconfirmedOrder({terminalCode, transactionTime, transactionAmount}: PushPayload) {
  rootNavigation.interrupt('Home')
  if ([terminalCode, transactionTime, transactionAmount].some(value => (value ?? '') === '')) return
  const lines = [`终端号：${terminalCode}`, `支付时间：${transactionTime}`, `总金额：${transactionAmount}`]
  Alert.alert('提示', lines.join('\n'), [{text: '确定'}])
}

const mapRecord = (payload: PushPayload) =>
  mapLaunchParams({pointId: payload.fid, appproveParams: payload, environment: BuildConfig.ENV.toLowerCase()})

/** The sign-in for which a clue is being read. */
let readingFor: number | undefined

async function clue({fid}: PushPayload) {
  const signIn = signInNumber()
  if (readingFor === signIn) return
  readingFor = signIn
  try {
    const record = await noticeServer.getClueDetail.data({id: fid, notice_read: true})
    if (signIn === signInNumber() && record && Object.keys(record).length) {
      rootNavigation.interrupt(clueRoute(record), {id: fid, ...record})
    }
  } catch (error) {
    if (signIn === signInNumber()) tellOnce(error)
  } finally {
    if (readingFor === signIn) readingFor = undefined
  }
}

const flows = {
  unconfirmedOrder,
  clue,
  point: (payload: PushPayload) => PushNativeMapManager?.OpenPointDetail(mapRecord(payload)),
  businessDistrict: (payload: PushPayload) => PushNativeMapManager?.OpenBusinessDetail(mapRecord(payload)),
}

/** Opens what a notification is about. It goes by the root navigation, because it outlives every screen. */
export function handleNotification(given?: PushPayload | null) {
  const payload = given ?? {}
  const row = rowFor(payload)
  if (!row || !authModel.isLoggedIn) return
  // The check's own toast stays away for somebody without any right at all.
  if (row.right && !hasRight([row.right, '查询'])) return void showToast(`您没有${row.right}查询权限`)
  const target = row.target(payload)
  if (typeof target === 'string') flows[target](payload)
  else if (target) rootNavigation.interrupt(target.route, target.params)
}

export const useCloudPushHandler = () => ({handleNotification})
