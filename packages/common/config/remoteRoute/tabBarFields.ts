/*
 * Lists workbench groups by system code, with `groups` turning a short table of keys and titles
 * into the form of `TabGroups`. The titles also link entries to their group, so rewording one here
 * without the matching `moduleName` leaves its entries without a group.
 */
import type {TabGroups} from './types'

/**
 * Groups keep the order in which they are written, as long as no key is a whole number:
 * `groups({staff: '员工管理'})` gives `{application: [{key: 'staff', title: '员工管理'}]}`.
 */
const groups = (titles: Record<string, string>): TabGroups => ({
  application: Object.entries(titles).map(([key, title]) => ({key, title})),
})

/**
 * A key is unique within its system only: `files` stands under ERP, BMS and TMS alike. Looking up
 * a code that isn't listed gives undefined at run time.
 */
export const tabBarFields: Record<string, TabGroups> = {
  BPM: groups({oa: '企业办公'}),
  ERP: groups({
    files: '档案',
    purchase: '采购管理',
    delivery: '配送管理',
    manage: '经营',
    inventory: '库存管理',
    product: '商品管理',
    retail: '零售管理',
    zijin: '资金管理',
    alipay: '支付宝',
    quality: '质量管理',
    efficiency: '效率工具',
  }),
  FSS: groups({acquiring: '门店结算', refund: '门店返款'}),
  BMS: groups({files: '档案', acquiring: '收单', accountTransactions: '账户往来'}),
  SMS: groups({shopManage: '店务管理', ShopPatrol: '巡店'}),
  WMS: groups({
    wmsFiles: '档案',
    orderManage: '订单管理',
    warehousing: '入库管理',
    outOfStock: '出库管理',
    inLibrary: '库内管理',
    goods: '物资',
  }),
  SCM: groups({business: '业务管理', inventory: '库存管理', scmData: '数据'}),
  TMS: groups({files: '档案', dispatch: '调度', delivery: '配送', sign: '签到', bill: '对账'}),
  HRS: groups({staff: '员工管理'}),
  FSMS: groups({business: '业务'}),
  KMS: groups({files: '档案', data: '数据'}),
  CRM: groups({clientClue: '客户', files: '档案'}),
  SDS: groups({markLand: '标地', business: '结算', data: '数据'}),
  EMS: groups({build: '装修', business: '结算'}),
  KWINT: groups({pay: '交易'}),
  MEM: groups({points: '积分', StoreDepositIndex: '门店储值激励', retail: '零售管理', retailGoods: '商品管理'}),
  MDM: groups({user: '用户', store: '门店'}),
  IM: groups({report: '工单'}),
}
