/**
 * Gives an account its first list of bookmarked screens, as full names of the form app.screen. The
 * helper puts the ERP prefix before bare screen names, and its result is spread into the lists, so
 * position in the source is the order of the bookmarks.
 */
const erp = (...screens: string[]) => screens.map(screen => `RemoteAppErp.${screen}`)

/** The applications that people keep at hand at first, by account. */
const chosen: Record<string, string[]> = {
  lina: [
    ...erp('StoreReplenishment', 'PurchaseReceive', 'InventoryInquire', 'ProductFileInquiry'),
    'RemoteAppMem.PriceTagApplyIndex',
    'RemoteAppSms.ShopTodoList',
    'RemoteAppSms.ShopPatrolList',
    'RemoteAppFsms.QualityReporting',
  ],
  wangjg: [
    ...erp('StoreReplenishment', 'InventoryInquire'),
    'RemoteAppMem.StoreRetailPriceSaleIndex',
    'RemoteAppBms.storeFee',
  ],
  chenxm: [...erp('StoreOrder'), 'RemoteAppScm.InvoiceOrder', 'RemoteAppScm.SupplyPrepare'],
  zhouhm: [
    'RemoteAppBpm.OA_H5_PAGE',
    ...erp('SupplierManageIndex', 'ContractManagement', 'ProductFileInquiry'),
    'RemoteAppScm.NewProductApplication',
    'RemoteAppSds.PointPlanList',
    'RemoteAppSds.applyList',
    'RemoteAppEms.emsWebRouteConstructionManageNew',
  ],
}

/**
 * Only an account without an entry gets the three ERP defaults; an entry with an empty list would
 * stay empty.
 */
export const firstBookmarks = (account: string) =>
  chosen[account] ?? erp('StoreReplenishment', 'PurchaseReceive', 'InventoryInquire')
