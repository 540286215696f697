/*
 * Builds the full addresses of the web pages that the app opens, grouped by the service that hosts
 * them. The hosts come from the settings, and `pages` puts one in front of a table of paths while
 * keeping the table's keys for the compiler. Hosts are read once, when the module loads, so the
 * finished addresses don't follow a later change of the settings.
 */
import {settings} from '@tamo/core/settings'

/**
 * Exported as well, for callers that put together an address of their own.
 */
export const {domin, fsmsDomain, hrsDomain, kmsDomain, memDomain, smsDomain, oaDomain} = settings.webHosts

/**
 * Host and path are joined as they stand: `pages(domin, {postOrder: '/postOrder'})` gives `domin +
 * '/postOrder'` under `postOrder`. Paths therefore start with a slash, and a host has to come
 * without one at its end. `Object.fromEntries` forgets which keys it was given; the cast brings
 * them back, so a mistyped page name fails to compile. `Readonly` holds for the compiler only, as
 * the object isn't frozen.
 */
const pages = <Key extends string>(site: string, paths: Record<Key, string>) =>
  Object.fromEntries(Object.entries(paths).map(([key, path]) => [key, site + path])) as Readonly<Record<Key, string>>

/**
 * Two hosts share this one object, so a key has to be unique across both tables; on a clash the
 * later spread would silently win. The host follows from the table and not from the path:
 * `qualityReporting` has a path under `/tamo_erp` but is served from `fsmsDomain`. Two keys may
 * lead to one page, as `abnormalItem` and `anomalousItems` do.
 */
export const routes = {
  ...pages(domin, {
    deliveryMargin: '/deliveryMargin',
    couponsRefund: '/couponsRefund',
    selectStore: '/selectStore',
    accountReconciliationSummary: '/accountReconciliationSummary',
    storeCompared: '/storeCompared',
    postOrder: '/postOrder',
    dateCheck: '/dateCheck',
    goodsRepurchase: '/goodsRepurchase',
    stratificationanalysis: '/stratificationanalysis',
    timePeriodAnalysis: '/timePeriodAnalysis',
    dayBusinessAnalysis: '/dayBusinessAnalysis',
    productPerformance: '/productPerformance',
    prepaidCardRefund: '/prepaidCardRefund',
    installationAnalysis: '/installationAnalysis',
    daySalesAnalysis: '/daySalesAnalysis',
    businessRebates: '/businessRebates',
    salesAnalysis: '/salesAnalysis',
    paymentAnalysis: '/paymentAnalysis',
    shortInsuranceGoodsAnalysis: '/shortInsuranceGoodsAnalysis',
    abnormalItem: '/abnormalItem',
    shopRunAnalysis: '/tamo_erp/shopRunAnalysis',
    goodsSalesAnalysis: '/tamo_erp/goodsSalesAnalysis',
    materialStatisticsOrderDetail: '/tamo_erp/materialStatisticsOrderDetail',
    shortageWarning: '/tamo_erp/shortageWarning',
    arrivalReminder: '/tamo_erp/arrivalReminder',
    goodsStockoutRate: '/tamo_erp/goodsStockoutRate',
    memberAnalysis: '/tamo_member/memberAnalysis',
    palletAnalysis: '/tamo_erp/businessPallet',
    anomalousItems: '/abnormalItem',
    stockingTracking: '/CNYStockUp',
    scmBusinessRebates: '/tamo_scm/scmBusinessRebates',
  }),
  ...pages(fsmsDomain, {
    storeInformation: '/tamo_fsms/storeInformation',
    storeHouse: '/tamo_fsms/storeHouse',
    foodSafety: '/tamo_fsms/foodSafety',
    foodSafetyManagement: '/tamo_fsms/foodSafetyManagement',
    foodSafetyCheck: '/tamo_fsms/foodSafetyCheck',
    procurementPlan: '/tamo_fsms/procurementPlan',
    pestManagement: '/tamo_fsms/pestManagement',
    customerManagement: '/tamo_fsms/customerManagement',
    newProductSign: '/tamo_fsms/newProductSign',
    newProductCompanySign: '/tamo_fsms/newProductCompanySign',
    warehouseInspection: '/tamo_fsms/warehouseInspection',
    storeOpeningCertificate: '/tamo_fsms/storeOpeningCertificate',
    qualityReporting: '/tamo_erp/qualityReporting',
    governmentCheck: '/tamo_fsms/spotCheckList',
    dayCheckDetails: '/tamo_fsms/dayDetail',
  }),
}

/**
 * Keys don't mirror the paths: `applicationIndex` is `/application` and `attanceShift` is
 * `/attendance/attendShift`. The spelling of a path belongs to the address, so renaming a key must
 * leave its path alone.
 */
export const hrsWebRoutes = pages(hrsDomain, {
  attendance: '/attendance',
  pm: '/pm',
  setting: '/setting',
  schedule: '/attendance/schedule',
  perventCheat: '/attendance/perventCheat',
  attanceMechain: '/attendance/attanceMechain',
  attanceShift: '/attendance/attendShift',
  attendanceGroup: '/attendance/attendanceGroup',
  newCycleShift: '/attendance/newCycleShift',
  choiceAttendanceShift: '/attendance/choiceAttendanceShift',
  applicationApply: '/application/apply',
  applicationIndex: '/application',
  pmEmployee: '/pm/employee',
  classes: '/setting/classes',
  contract: '/contract',
  report: '/tamo_mobile_hrs/report',
  hrsSalary: '/tamo_mobile_hrs/salary',
  attendanceMonthReport: '/attendance/attendanceMonthReport',
  partTimeManage: '/pm/partTime/manage',
  employeeAudit: '/pm/employee/detail/audit',
  performanceTargetSetting: '/pm/target/setting',
})

/**
 * These keys start with a capital, unlike those of the other tables, and can't be guessed from the
 * path: `ShopPatrolTask` opens `/h5SmsTaskList`.
 */
export const smsWebRoutes = pages(smsDomain, {
  ShopPatrolTask: '/h5SmsTaskList',
  ShopReport: '/h5SmsStoreReport',
  TaskOrderManage: '/h5SmsTaskOrderManage',
  SmsStoreAssistant: '/h5SmsStoreAssistant',
  SmsSummaryReport: '/h5SmsSummaryReport',
  ShopPatrolList: '/h5SmsPatrolList',
  ShopPatrolOnSite: '/h5SmsPatrolOnSite',
  ShopPatrolStatics: '/h5SmsPatrolStatistics',
  ShopCheckItemStatistics: '/h5SmsCheckItemStatistics',
  ShopCheckItemDetail: '/h5SmsCheckItemDetail',
  ShopImageEditor: '/h5SmsimageEditor',
})

/**
 * The detail addresses contain no id. `engineeringPages` hands it over beside the address, in
 * `params`.
 */
export const kmsWebRoutes = pages(kmsDomain, {
  workOrderClient: '/workOrderClient',
  workOrderClientAdd: '/workOrderClient/add',
  workOrderClientDetail: '/workOrderClient/detail',
  workOrderServer: '/workOrderServer',
  workOrderServerDetail: '/workOrderServer/detail',
  constructionManage: '/constructionManagement',
  constructionManageDetail: '/constructionManagement/detail',
  board: '/board',
  investmentPoster: '/marketingApp/investmentPoster',
  investmentList: '/marketingApp/investmentList',
})

/**
 * The detail page lies under `approveCenter`, not below the path of `approval`, so neither address
 * can be derived from the other.
 */
export const oaWebRoutes = pages(oaDomain, {
  approval: '/tamo_mobile_oa/approval',
  approvalDetail: '/tamo_mobile_oa/approveCenter/item',
})

export const MEMRoutes = pages(memDomain, {
  pointList: '/tamo_mem/pointList',
  memberMange: '/tamo_mem/mem-information',
})
