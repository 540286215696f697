import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import {CommonSelectApi} from './commonSelect'

/** What remote applications share of the orders. Stores and warehouses come in an envelope, the rest without. */
export const erpOrders = {
  storeApplicationOrder: {
    getAllStore: CommonSelectApi.getNewStore,
    getStoreHouse: CommonSelectApi.getStoreHouse,
  },
  receiveOrder: {
    getStockDetail: endpoint(ErpHttp, '/erp/qel.erp.stock.detail.page').data,
    getSupplier: CommonSelectApi.getNewSupplier.data,
  },
}
