import {ErpHttp, legacy} from '../clients'
import {endpoint, payloadOnly} from '../endpoint'
import {getNewStore} from './erpMdm'
import {getWmsHouseAll} from './wms'

const old = (path: string, fixed?: {body(): object}) => payloadOnly(endpoint(legacy, path, fixed))
const current = (path: string) => endpoint(ErpHttp, path)

/** The lists that people pick from. The old services answer a plain call with the payload alone. */
export const CommonSelectApi = {
  getStore: old('/store/all'),
  getSupplier: old('/supplier/all'),
  getSupplierByStoreAndProduct: old('/storeAnalysis/getSupplier'),
  getHouseByStore: old('/store/get/getitemlist'),
  getHouse: old('/house/all'),
  getProduct: old('/item/get'),
  getAdjustReasons: old('/inventory/reason/all'),
  getWholesaleCustomers: old('/supplier/all'),
  getBuyer: old('/user/all'),
  getDistributionLine: old('/distributionLine/all'),
  getCategories: old('/class/all', {body: () => ({type: 'item'})}),
  getCommodity: old('/item/all'),
  getVehicle: old('/car/all'),
  getSupplierPurchase: old('/storeAnalysis/getSupplier'),
  getCommodityIndicate: old('/ingredient/adjust/price/get/item'),
  getCommodityRetail: old('/retail/price/adjust/get/item'),
  getStoreRetail: old('/retail/price/adjust/user/all'),
  getNewStore,
  getNewHouse: current('/erp-mdm/qel.erp.storehouse.store.find'),
  getNewWholeClient: current('/erp-mdm/qel.erp.client.page'),
  getNewGoods: current('/erp/qel.erp.requestorder.app.item.page'),
  getreturnNewGoods: current('/erp/qel.erp.returnorder.item.page'),
  getNewSupplier: current('/erp-mdm/qel.erp.supplier.short.page'),
  getPurchaseGoods: current('/erp/qel.erp.purchaseorder.item.page'),
  getStoreHouse: current('/erp-mdm/qel.erp.storehouse.store.find'),
  getWmsStoreHouse: getWmsHouseAll,
  getCategory: current('/erp-mdm/qel.erp.category.find'),
  getWarehouse: current('/wms/qel.wms.storage.page'),
  getClient: current('/erp-mdm/qel.erp.client.page'),
  getClients: current('/wms/qel.wms.client.find'),
  getWmsGoodList: current('/wms/qel.wms.item.page'),
  getReasonList: current('/erp/qel.erp.stockadjustmentreason.find'),
  getKmsOrgList: current('/kms/qel.kms.org.find'),
  getNewWarehouse: current('/wms/qel.wms.storage.stockitem.find'),
}
