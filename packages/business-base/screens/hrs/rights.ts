import type {HrsTabEntry, RemoteTabGroup} from '@tamo/common/config/remoteRoute'
import type {HasAuthSpec} from '@tamo/core/permissions'

const menu = [
  'APP打卡',
  'APP排班',
  'APP考勤组',
  'APP考勤班次',
  'APP花名册',
  'APP入职管理',
  'APP转正管理',
  'APP兼职管理',
  'APP离职管理',
  'APP合同管理',
  'APP人事报表',
  'APP薪资',
]

/** What the entries of the built-in menu ask for. */
export const hrsAuthList: HasAuthSpec[] = menu.map(path => [path, '查询'])

/** What the entries of a delivered menu ask for. */
export const setHrsList = (groups: RemoteTabGroup<HrsTabEntry>[]) =>
  groups.flatMap(({children}) => children.map(({isHasAuth}) => isHasAuth))
