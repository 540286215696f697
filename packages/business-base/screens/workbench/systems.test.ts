/*
 * Checks which systems a person sees and manages, and then how the sections and the search each
 * filter one small menu by rights.
 */
import {type ApplicationEntry, systemData} from '@tamo/common/config/remoteRoute'
import {type Authority, authModel} from '@tamo/core/session'
import {afterEach, expect, test, vi} from 'vitest'
import {managedSystem, searchApps, sectionsOf, workbenchSystems} from './systems'

/**
 * The default action is reading, so a case names an action only where it needs another.
 */
const right = (app_type: string, name = '', action = '查询'): Authority => ({id: 1, app_type, name, path: name, action})
const supplier = {id: 1}

afterEach(() => void vi.restoreAllMocks())

// Each row gives a person, the systems shown and the one managed. A KMS right opens CRM and SDS,
// while a CRM right opens nothing. For a supplier the work order right brings no IM, and BMS is
// managed because it comes before SCM in systemData.
test.each([
  ['no rights', {}, [], undefined],
  ['site development', {authorities: [right('KMS'), right('ERP')]}, ['ERP', 'CRM', 'SDS'], 'ERP'],
  ['rights under the system keys', {authorities: [right('CRM'), right('BPM', '审批', '编辑')]}, [], undefined],
  ['reads approvals', {authorities: [right('OA', '审批')]}, [], undefined],
  ['approves', {authorities: [right('OA', '审批', '编辑')]}, ['BPM'], 'BPM'],
  ['raises work orders', {authorities: [right('X', '业务工单提报')]}, ['IM'], undefined],
  ['supplier', {supplier, authorities: [right('SCM'), right('KMS', '业务工单提报')]}, ['SCM'], 'BMS'],
])('systems of a person: %s', (_, person, shown, managed) => {
  expect(workbenchSystems(systemData, person).map(({value}) => value)).toEqual(shown)
  expect(managedSystem(person)).toBe(managed)
})

test('sections and search go by rights, each in its own way', () => {
  const userInfos = {authorities: [right('ERP', '订单')]}
  // sectionsOf and searchApps take no person, so the rights are put into the state of the session.
  vi.spyOn(authModel, 'state', 'get').mockReturnValue({...authModel.state, userInfos})
  const entry = (name: string, moduleName: string, more?: Partial<ApplicationEntry>): ApplicationEntry => ({
    name,
    moduleName,
    route: name,
    isHasAuth: ['订单', '查询'],
    ...more,
  })
  const menu = {
    ERP: [
      entry('订单', '采购'),
      entry('旧订单', '采购', {hide: ['订单', '查询']}),
      entry('订单详情', '详情', {hiddenMenu: true}),
      entry('订单审核', '审核', {isHasAuth: ['订单', '审核']}),
    ],
    SCM: [entry('供货订单', '采购', {appType: 'SCM'})],
    DMS: [entry('对账', '采购')],
    NEW: [entry('新订单', '采购')],
  }
  const groups = {application: ['详情', '审核', '采购'].map(title => ({key: title, title}))}

  // The hidden 订单详情 still lists its group, without a cell. 审核 is missing for want of its right,
  // SCM because its entry asks for an SCM right, DMS because it has no groups, and NEW because it
  // is no known system.
  const sections = sectionsOf([...systemData], {ERP: groups, SCM: groups}, menu)
  expect(sections).toMatchObject([
    {label: 'ERP连锁管理', showList: [{title: '详情'}, {title: '采购'}], cells: [{name: '订单'}]},
  ])
  // The search heeds neither hide nor appType, so 旧订单 and 供货订单 turn up here; 订单详情 stays out as
  // hiddenMenu, and 对账 lacks the text.
  expect(searchApps('订单', systemData, menu).map(({name, systemName}) => [name, systemName])).toEqual([
    ['订单', 'ERP连锁管理'],
    ['旧订单', 'ERP连锁管理'],
    ['供货订单', 'SCM供应链管理'],
    ['新订单', undefined],
  ])
})
