// The selection screens by route, with their titles. What each lists and hands back stands in `selections.tsx`.

/** Under the stack's own header. */
export const titles = {
  SelectStore: '选择门店',
  SelectHouse: '选择仓库',
  SelectRestockingLabel: '补货标签',
  SelectDriver: '选择司机',
  SelectBuyer: '选择采购员',
  SelectWholesaleCustomer: '选择批发客户',
  SelectDistributionLine: '选择配送路线',
  SelectStoreRetail: '选择门店',
  SelectGoods: '选择商品',
  SelectNewGoods: '选择商品',
  SelectPurchaseGoods: '选择商品',
  SelectCommodity: '商品信息',
  SelectReceiveOrderGoods: '添加商品',
  SelectReturnOrderGoods: '添加商品',
  SelectReceiveOrderSupplier: '选择供应商',
  SelectReturnOrderSupplier: '选择供应商',
  SelectErpStockDetail: '选择库存明细',
}

/** Under a header that the screen draws. */
export const ownTitles = {
  SelectNewStore: '选择门店',
  SelectNewHouse: '选择仓库',
  SelectWholeClient: '选择批发客户',
  SelectApplicationHouse: '选择仓库',
  SelectApplicationStore: '选择门店',
  SelectEntryAndExit: '选择进出方向',
}

export type SelectionRoute = keyof typeof titles | keyof typeof ownTitles
