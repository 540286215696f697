/*
 * Holds the modules that a home page can offer, grouped by business area, with their labels and,
 * for some, a condition on rights. The group lists are built once, when the module loads, and
 * HomeModuleData joins them into a new array at each call, though the entries in it stay the same
 * objects. resolveLayout lays stored records over these entries and borrows a label where a record
 * has none, and isAllowed evaluates auth. A key added here also needs a component in
 * homeModuleRegistry, or Slot shows a "not impl" line in its place.
 */
import {previewOf} from '@tamo/common/assets/previews'
import {hasRight} from '@tamo/core/permissions'
import type {HomeModuleEntry} from '@tamo/core/stores'

/**
 * The keys are the group names passed to inGroup below. The value type includes undefined, so
 * whoever looks up a group has to deal with one that isn't listed.
 */
export const componentGroupMap: Record<string, {label: string; key: string} | undefined> = {
  global: {label: '全局组件', key: 'global'},
  erp: {label: 'ERP组件', key: 'erp'},
  wms: {label: 'WMS组件', key: 'wms'},
  tms: {label: 'TMS组件', key: 'tms'},
  mem: {label: '零售组件', key: 'mem'},
  crm: {label: 'CRM组件', key: 'crm'},
  bms: {label: 'BMS组件', key: 'bms'},
  sds: {label: 'SDS组件', key: 'sds'},
  sms: {label: 'SMS组件', key: 'sms'},
  ems: {label: 'EMS组件', key: 'ems'},
}

/**
 * The entry is spread last, so its own fields beat the defaults: globalNews keeps type 'news',
 * while erpSameDayDeliveryCard gets its key as its type. A field that is present but undefined
 * also beats the default.
 */
const inGroup = (group: string, entries: HomeModuleEntry[]) =>
  entries.map(
    (entry): HomeModuleEntry => ({type: entry.key, isSelect: false, group, image: previewOf(entry.key), ...entry}),
  )

/**
 * Gives a function instead of an answer, because this runs at import: the rights are looked up
 * each time isAllowed calls it. Both the data centre's right and the report's own are needed. A
 * function can't be stored as JSON, so saved records go without it and the catalogue supplies it
 * again.
 */
const dataCentre = (path: string) => () => hasRight(['APP数据中心', '查询']) && hasRight([path, '查询'])

export const globalComponent = inGroup('global', [
  {key: 'globalNews', label: '消息', type: 'news'},
  {key: 'globalAnnounce', label: '公告', type: 'announce'},
  {key: 'globalFastEntrance', label: '快捷入口', type: 'fastEntrance'},
  {key: 'globalApplicationList', label: '应用列表', type: 'applicationList'},
  {key: 'globalSwiper', label: '轮播图', type: 'swiper'},
])

export const erpComponent = inGroup('erp', [
  {key: 'erpSameDayDeliveryCard', label: '当天要货'},
  {key: 'erpAbnormalityAlarmCard', label: '异常预警'},
  {key: 'erpHighlightedAreasCard', label: '重点关注'},
  {key: 'erpOrderCompletionAccuracy', label: '采购关注'},
  {key: 'erpHonorRolCard', label: '红榜'},
  {key: 'erpBlackListCard', label: '黑榜'},
  {key: 'erpDeliveryAnalysisCard', label: '配送分析'},
  {key: 'erpDistributionCenterCard', label: '商品统计'},
  {key: 'erpSaleAnalysis', label: '销售分析', auth: ['营业收款报表', '查询']},
  {key: 'erpBestSellerReminderCard', label: '畅销品提醒'},
])

export const wmsComponent = inGroup('wms', [
  {key: 'wmsReceivedProgress', label: '收货进度/订单进度'},
  {key: 'wmsThroughputTrend', label: '吞吐量趋势图'},
  {key: 'wmsStockTarget', label: '库存指标'},
  {key: 'wmsValidityWarning', label: '效期预警'},
  {key: 'wmsHumanEffectivenessAnalysis', label: '人效分析'},
  {key: 'wmsPerformanceAnalysis', label: '履约分析'},
])

export const tmsComponent = inGroup('tms', [
  {key: 'tmsOrderData', label: '订单量'},
  {key: 'tmsOrderEcharts', label: '订单量趋势'},
  {key: 'tmsStorehouseAreaOrder', label: '仓库订单/区域订单'},
  {key: 'tmsLoadingProgress', label: '装车进度/送达进度'},
  {key: 'tmsDeliveryTarget', label: '配送指标'},
  {key: 'tmsElectronContract', label: '电子签'},
  {key: 'tmsShippingEcharts', label: '配送成本'},
  {key: 'tmsCarrierPerformance', label: '承运商绩效'},
])

/**
 * The group is 'mem', although these keys don't begin with it. Go by the group field, not by the
 * prefix of a key.
 */
export const retailComponent = inGroup('mem', [
  {key: 'memberData', label: '会员数据总览', type: 'dataOverview'},
  {key: 'couponData', label: '券数据总览', type: 'dataOverview'},
  {key: 'campaignsData', label: '活动数据总览', type: 'dataOverview'},
])

export const crmComponent = inGroup('crm', [
  {key: 'crmIntentionClientAnalysis', label: '意向客户分析', auth: ['客户管理', '查询']},
  {key: 'crmClientAnalysis', label: '正式客户分析', auth: ['客户管理', '查询']},
  {key: 'crmStoreApplyAnalysis', label: '开店分布分析', auth: ['客户管理', '查询']},
  {key: 'crmStoreApplyTop', label: '开店TOP榜单', auth: ['客户管理', '查询']},
])

export const bmsComponent = inGroup('bms', [
  {key: 'bmsMyBalance', label: '我的余额', type: 'myBalance'},
  {key: 'bmsPayTransactions', label: '货款往来', type: 'payTransactions'},
  {key: 'bmsMerchantRefund', label: '商户返款', type: 'merchantRefund'},
])

/**
 * The zero margin of sdsDevelopTop3 takes away the space below it, since WithCustomerData applies
 * bodyStyle after its own margin.
 */
export const sdsComponent = inGroup('sds', [
  {key: 'sdsDevelopTarget', label: '开发目标', auth: dataCentre('APP数据中心/开发目标统计')},
  {key: 'sdsDevelopTop3', label: 'TOP榜单', auth: dataCentre('APP数据中心/TOP榜单统计'), bodyStyle: {marginBottom: 0}},
  {key: 'sdsRent', label: '租金概况', auth: dataCentre('APP数据中心/租金概况统计')},
  {key: 'sdsRentRate', label: '租售比', auth: dataCentre('APP数据中心/租售比统计')},
  {key: 'sdsMarketCapacity', label: '市场容量', auth: dataCentre('APP数据中心/市场容量统计')},
  {key: 'sdsflagMap', label: '插旗地图'},
  {key: 'sdsBadStoreRate', label: '坏店率', auth: dataCentre('APP数据中心/坏店率统计')},
])

export const smsComponent = inGroup('sms', [
  {key: 'smsInspectStoreSingle', label: '本店巡店分析'},
  {key: 'smsInspectStores', label: '巡店分析'},
  {key: 'smsTopProblemSingle', label: '本店TOP问题榜'},
  {key: 'smsTopProblemSum', label: 'TOP巡店问题榜'},
  {key: 'smsStoreRanking', label: '门店排名'},
  {key: 'smsRegionRanking', label: '大区排名'},
  {key: 'smsWarZoneRanking', label: '战区排名'},
  {key: 'smsStoreTask', label: '店内任务'},
])

/**
 * The explicit undefined of emsAddWorkOrder replaces the isSelect false that inGroup would give,
 * so this entry is neither selected nor unselected.
 */
export const emsComponent = inGroup('ems', [
  {key: 'emsConstructionStage', label: '施工阶段'},
  {key: 'emsCurrentProjects', label: '当前项目数'},
  {key: 'emsDeliveredProjects', label: '交付项目数'},
  {key: 'emsMaintenanceServices', label: '维保服务数'},
  {
    key: 'emsAddWorkOrder',
    label: '发起工单',
    auth: ['工单管理/发起工单', '编辑'],
    isSelect: undefined,
    customerData: {},
  },
])

/** Every module that a home page can show. The entries are shared: change only copies. */
export const HomeModuleData = () => [
  ...globalComponent,
  ...erpComponent,
  ...wmsComponent,
  ...tmsComponent,
  ...retailComponent,
  ...crmComponent,
  ...bmsComponent,
  ...sdsComponent,
  ...smsComponent,
  ...emsComponent,
]
