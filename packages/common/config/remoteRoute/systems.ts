/*
 * Turns a table of titles, codes and logo names into system entries, then derives a second list
 * that leaves out HRS.
 */
import {icons} from '@tamo/common/assets'
import type {SystemEntry} from './types'

/**
 * A logo has to be a key of `icons`, which the compiler checks; several systems may share one.
 */
const systems: [name: string, value: string, logo: keyof typeof icons][] = [
  ['企业办公', 'BPM', 'oalogo'],
  ['ERP连锁管理', 'ERP', 'erplogo'],
  ['FSS结算管理', 'FSS', 'bmslogo'],
  ['BMS资金交易', 'BMS', 'bmslogo'],
  ['SMS店务管理', 'SMS', 'smslogo'],
  ['HRS员工管理', 'HRS', 'smslogo'],
  ['SCM供应链管理', 'SCM', 'scmlogo'],
  ['WMS仓储管理', 'WMS', 'wmslogo'],
  ['TMS物流管理', 'TMS', 'tmslogo'],
  ['CRM客户管理', 'CRM', 'crmlogo'],
  ['EMS工程管理', 'EMS', 'emslogo'],
  ['SDS店铺开发', 'SDS', 'sdslogo'],
  ['DMS业务对账', 'DMS', 'dmslogo'],
  ['K-WINT交易中心', 'K-WINT', 'kwintlogo'],
  ['FSMS食品安全管理', 'FSMS', 'fsmslogo'],
  ['会员营销', 'MEM', 'memlogo'],
  ['主数据', 'MDM', 'memlogo'],
  ['TS工单管理', 'IM', 'memlogo'],
]

export const systemData: readonly SystemEntry[] = systems.map(([name, value, logo]) => ({
  name,
  value,
  image: icons[logo],
}))

/**
 * Filtering keeps the order of the table, and both lists hold the same entry objects.
 */
export const systemList = systemData.filter(({value}) => value !== 'HRS')
