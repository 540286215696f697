/**
 * Turns the key of a module into the path of its preview picture. The table holds keys whose file
 * has another name, and a key that is not in it becomes its own file name: `memberData` gives
 * "component/memData.png", while a key `abc` gives "component/abc.png", whether or not such a file
 * exists. Table entries carry their extension, since `sdsflagMap` is a JPEG.
 */
const names: Record<string, string | undefined> = {
  globalNews: 'global-new.png',
  globalAnnounce: 'global-announce.png',
  globalFastEntrance: 'global-fastEntrance.png',
  globalApplicationList: 'global-applicationList.png',
  globalSwiper: 'global-swiper.png',
  erpSaleAnalysis: 'erp-saleAnalysis.png',
  memberData: 'memData.png',
  couponData: 'memCouponData.png',
  campaignsData: 'memCampaignsData.png',
  sdsflagMap: 'map.jpg',
  tmsOrderData: 'tms-orderData.png',
  tmsOrderEcharts: 'tms-orderEcharts.png',
  tmsStorehouseAreaOrder: 'tms-storehouseAreaOrder.png',
  tmsLoadingProgress: 'tms-loadingProgress.png',
  tmsDeliveryTarget: 'tms-deliveryTargets.png',
  tmsElectronContract: 'tms-electronContract.png',
  tmsShippingEcharts: 'tms-shippingEcharts.png',
  tmsCarrierPerformance: 'tms-carrierPerformance.png',
  wmsReceivedProgress: 'wms-deliveryOrOrderProgress.png',
  wmsThroughputTrend: 'wms-throughputTrend.png',
  wmsStockTarget: 'wms-stockTarget.png',
  wmsValidityWarning: 'wms-validityWarning.png',
  wmsHumanEffectivenessAnalysis: 'wms-humanEffectivenessAnalysis.png',
  wmsPerformanceAnalysis: 'wms-performanceAnalysis.png',
}

/** Most previews are named after their module's key. */
export const previewFile = (key: string) => `component/${names[key] ?? `${key}.png`}`
