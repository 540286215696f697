import {remoteWidgets} from '@tamo/business-base/screens/home/host/remoteWidgets'
import type {HomeModuleEntry} from '@tamo/core/stores'

type Entry = Partial<HomeModuleEntry> & {key: string}

const counters = (...keys: string[]): Entry => ({
  key: 'globalFastEntrance',
  customerData: {list: keys.map(key => ({key, checked: true}))},
})
const all = counters('pending', 'workOrder', 'announcement', 'approval')
const banners: Entry = {
  key: 'globalSwiper',
  customerData: {
    banner: [
      {file: {url: 'banner-2'}},
      {file: {url: 'academyBanner'}, type: 'study'},
      {file: {url: 'banner'}, url: '{pages}/news/food-safety'},
    ],
  },
}
const modules = (...entries: (string | Entry)[]) =>
  entries.map(entry => (typeof entry === 'string' ? {key: entry} : entry))

const uncatalogued = ['sdsMarketRate', 'emsMaintenanceWorkOrders', 'emsMaintenanceUnits']

/** The home layouts by position: what is shown at first, and what else may be added. `{pages}` stands for the server. */
export const positions = {
  storeManager: {
    id: 1,
    shown: modules(
      all,
      'globalAnnounce',
      'globalApplicationList',
      banners,
      'smsStoreTask',
      'erpSameDayDeliveryCard',
      'erpAbnormalityAlarmCard',
      'erpBestSellerReminderCard',
      'smsInspectStoreSingle',
      'globalNews',
      'emsAddWorkOrder',
    ),
    others: modules(
      'erpSaleAnalysis',
      'memberData',
      'couponData',
      'campaignsData',
      'smsTopProblemSingle',
      'smsStoreRanking',
    ),
  },
  clerk: {
    id: 6,
    shown: modules(
      counters('pending', 'announcement'),
      'globalAnnounce',
      'globalApplicationList',
      'globalSwiper',
      'smsStoreTask',
    ),
    others: modules('erpSameDayDeliveryCard', 'erpBestSellerReminderCard'),
  },
  franchisee: {
    id: 2,
    shown: modules(
      counters('pending', 'announcement'),
      'globalAnnounce',
      'bmsMyBalance',
      'globalApplicationList',
      'erpSaleAnalysis',
      'bmsPayTransactions',
      'globalSwiper',
    ),
    others: modules('bmsMerchantRefund', 'erpSameDayDeliveryCard', 'memberData'),
  },
  supplier: {
    id: 3,
    shown: modules(
      counters('pending', 'announcement'),
      'globalAnnounce',
      'globalApplicationList',
      'wmsReceivedProgress',
      'erpOrderCompletionAccuracy',
      'bmsPayTransactions',
    ),
    others: modules('wmsPerformanceAnalysis', 'wmsValidityWarning', 'tmsElectronContract'),
  },
  driver: {
    id: 4,
    shown: modules('globalAnnounce', 'tmsLoadingProgress', 'tmsOrderData', 'tmsDeliveryTarget', 'globalSwiper'),
    others: modules('tmsOrderEcharts', 'tmsElectronContract', 'tmsCarrierPerformance'),
  },
  headOffice: {
    id: 5,
    shown: modules(
      all,
      'globalSwiper',
      'globalAnnounce',
      'globalNews',
      'globalApplicationList',
      'erpSaleAnalysis',
      'smsStoreRanking',
      'erpHonorRolCard',
      'crmClientAnalysis',
      'sdsDevelopTarget',
      'emsConstructionStage',
      'memberData',
    ),
    others: modules(...Object.keys(remoteWidgets).filter(key => !uncatalogued.includes(key))),
  },
}
