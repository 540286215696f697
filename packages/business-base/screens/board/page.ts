import {boardAuthorities} from '@tamo/core/permissions'
import type {Authority} from '@tamo/core/session'
import {BuildConfig, settings} from '@tamo/core/settings'

/** A release for gray users shows the gray board, which only production has. */
function boardHost() {
  const environment = BuildConfig.ENV.toLowerCase()
  const gray = environment === 'prod' && globalThis.remoteAppVersion?.['host-app-tamo']?.includes('prod-gray')
  return settings.boardHosts[gray ? 'prod-gray' : environment]
}

export const boardAddress = (isNavBar: unknown) =>
  `${boardHost()}/tamo_center/centerSalesAnalysis?isNavBar=${Boolean(isNavBar)}`

const isBoard = (address: string) =>
  Object.values(settings.boardHosts).some(host => address === host || address.startsWith(`${host}/`))

function methodOf(message: string) {
  try {
    return JSON.parse(message)?.method
  } catch {
    return undefined
  }
}

/** The rights that a message asks for. Foreign pages' messages arrive too, so the sender's address counts. */
export function rightsAskedFor(message: string, address: string, authorities: Authority[] = []) {
  if (methodOf(message) !== 'getAuthList' || !isBoard(address)) return undefined
  return boardAuthorities.flatMap(id => authorities.find(held => String(held.id) === String(id)) ?? [])
}
