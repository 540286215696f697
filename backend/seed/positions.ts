/*
 * Describes the home layout of each position as two lists of modules, those shown and those that
 * may be added. Small helpers build the entries: a bare key becomes an object, while counters and
 * banners bring their own data. Some entries are made once and used in several layouts, and the
 * head office draws its optional modules from the imported widgets.
 */
import {remoteWidgets} from '@tamo/business-base/screens/home/host/remoteWidgets'
import type {HomeModuleEntry} from '@tamo/core/stores'

/**
 * Only the key is compulsory, so a layout can name a module and leave the rest open.
 */
type Entry = Partial<HomeModuleEntry> & {key: string}

/**
 * Keeps the order of the keys and ticks all of them; a counter that isn't passed is missing from
 * the list, not unticked.
 */
const counters = (...keys: string[]): Entry => ({
  key: 'globalFastEntrance',
  customerData: {list: keys.map(key => ({key, checked: true}))},
})
/**
 * The store manager and the head office share this object, so copy it before changing it for one
 * of them.
 */
const all = counters('pending', 'workOrder', 'announcement', 'approval')

const swiper = (...banner: object[]): Entry => ({key: 'globalSwiper', customerData: {banner}})
const goodStore = {file: {url: 'banner-2'}, url: '{pages}/news/good-store'}
const foodSafety = {file: {url: 'banner'}, url: '{pages}/news/food-safety'}
const orderHelp = {file: {url: 'banner-3'}, url: '{pages}/help/store-order'}
/**
 * Used by five positions. The store manager has a swiper of its own, with a study banner between
 * two of these.
 */
const posters = swiper(goodStore, foodSafety, orderHelp)

/**
 * Lets plain keys and full entries stand in one list without losing their order. Full entries pass
 * through uncopied.
 */
const modules = (...entries: (string | Entry)[]) =>
  entries.map(entry => (typeof entry === 'string' ? {key: entry} : entry))

/**
 * Widgets kept out of what the head office may add. Any other key of remoteWidgets appears there
 * by itself, so a new widget that shouldn't be offered has to be named here.
 */
const uncatalogued = ['sdsMarketRate', 'emsMaintenanceWorkOrders', 'emsMaintenanceUnits']

/** The home layouts by position: what is shown at first, and what else may be added. `{pages}` stands for the server. */
export const positions = {
  storeManager: {
    id: 1,
    shown: modules(
      all,
      'globalAnnounce',
      'globalApplicationList',
      swiper(goodStore, {file: {url: 'academyBanner'}, type: 'study'}, foodSafety),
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
      posters,
      'smsStoreTask',
    ),
    others: modules('erpSameDayDeliveryCard', 'erpBestSellerReminderCard'),
  },
  /** For those who work in no store. */
  office: {
    id: 7,
    shown: modules(counters('pending', 'announcement'), 'globalAnnounce', 'globalApplicationList', posters),
    others: modules('memberData', 'couponData'),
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
      posters,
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
    shown: modules('globalAnnounce', 'tmsLoadingProgress', 'tmsOrderData', 'tmsDeliveryTarget', posters),
    others: modules('tmsOrderEcharts', 'tmsElectronContract', 'tmsCarrierPerformance'),
  },
  headOffice: {
    id: 5,
    shown: modules(
      all,
      posters,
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
