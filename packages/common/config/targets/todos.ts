/*
 * Finds the screen that a to-do opens. `targetOfTodo` looks up the to-do's name in `rows` and
 * calls the lead found there with the whole item, which turns the item's fields into route
 * parameters. A name without a row gives undefined, so callers have to cope with a to-do that
 * leads nowhere.
 */
import type {WaitHandle} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {applicationFields, hrsWebRoutes} from '../remoteRoute'
import {engineeringPages, screen, type Target, webPage} from './pages'

/**
 * A lead may also return undefined itself, as `siteList` does when the menu has no such entry.
 */
type Lead = (item: WaitHandle & {date?: string}) => Target | undefined

/**
 * The later spread wins: for 冲销单 a condition `{audit_state: 'DONE'}` becomes `{audit_state:
 * 'INIT', isRoute: true}`. A missing condition simply adds nothing.
 */
const filtered =
  (app: string, name: string, more?: object): Lead =>
  ({condition}) =>
    screen(app, name, {...condition, ...more, isRoute: true})

/**
 * Takes the route as it stands, without the prefix that `screen` adds. The store is read when the
 * lead is called, so the id is that of the store current at that moment, or undefined without one.
 */
const ofStore =
  (route: string): Lead =>
  ({name}) => ({route, params: {type: name, store_id: authModel.state.userInfos.store?.id}})

const siteList: Lead = ({name, state}) => {
  // Works only while the to-do and the SDS menu entry bear exactly the same name.
  const entry = applicationFields.SDS.find(entry => entry.name === name)
  return entry && {route: entry.route, params: {state, isHandle: true}}
}

/**
 * One remote screen serves these pages: `emsUrl` picks the page, and the inner `params` are meant
 * for that page.
 */
const hrsPage = (emsUrl: string, params: object) => webPage('Hrs', 'HRS_H5_PAGE', {emsUrl, params})

/**
 * Names are compared whole, and the first row that contains one wins, so a name repeated further
 * down would have no effect.
 */
const rows: [names: string[], lead: Lead][] = [
  [['店内任务'], filtered('Sms', 'ShopTodoList')],
  [['样品寄送'], filtered('Scm', 'SampleDelivery')],
  [['商品检测报告'], filtered('Scm', 'GoodsCheckReport')],
  [['新品申请'], filtered('Scm', 'NewProductApplication')],
  [['发货单'], filtered('Scm', 'InvoiceOrder')],
  [['备货单'], filtered('Scm', 'SupplyPrepare')],
  [['冲销单'], filtered('Scm', 'ReverseManagementList', {audit_state: 'INIT'})],
  [['门店营业执照', '门店食品经营许可证'], ofStore('StoreFile')],
  [['商户进件'], () => screen('Bms', 'merchantRegister')],
  [['门店经营环境'], ofStore('StoreEnvironment')],
  [['商圈规划', '点位规划', '建店申请'], siteList],
  [['证件管理'], () => screen('Erp', 'StoreInformation')],
  [['质量提报'], () => screen('Fsms', 'QualityReporting')],
  [
    [
      '新施工项目待分派',
      '施工项目分派通知',
      '空间设计师待分派',
      '平面设计师待分派',
      '设计师分派通知',
      '项目工期待制定',
      '设备材料下单提醒',
      '施工项目待验收',
      '发起现场结算单',
    ],
    ({business_id}) => engineeringPages.CONSTRUCTION_PROJECT(business_id),
  ],
  [
    ['新工单待分派', '新工单待分派工程师', '您有新工单待处理', '费用确认完成', '完修打卡确认'],
    ({business_id}) => engineeringPages.ORDER_SERVER(business_id),
  ],
  [
    ['工单已被工程师接单', '工单上门时间已确认', '工程师已到店服务', '工单费用待确认', '工单被取消'],
    ({business_id}) => engineeringPages.ORDER_CLIENT(business_id),
  ],
  [['日管控待处理'], () => screen('Fsms', 'DayCheckDetails')],
  [['仓库巡检待审核'], ({condition}) => screen('Fsms', 'WarehouseInspection', {state: condition})],
  [['仓库巡检待发起'], () => screen('Fsms', 'WarehouseInspection')],
  [['考勤确认'], ({date}) => hrsPage(hrsWebRoutes.attendanceMonthReport, {date})],
  [
    ['绩效目标设定'],
    ({condition, year_month}) => hrsPage(hrsWebRoutes.performanceTargetSetting, {id: condition?.id, date: year_month}),
  ],
]

/** The services tell the kind of a to-do only by its name. */
export const targetOfTodo: Lead = item => rows.find(([names]) => names.includes(item.name ?? ''))?.[1](item)
