/*
 * Lists the SCM tiles with the pages behind them, some of which belong to another RemoteAppKey.
 * The title 业务管理 returns in five groups, because a group holds one set of defaults and because the
 * position of an entry matters. RemoteAppKey and appType come from the group unless an entry
 * states its own, while pictures pass from entry to entry even across groups.
 */
import {type MenuGroup, page, tile} from '../menu'
import {FsmsRouteKeys} from '../names'

/**
 * The four application pages that open the second group show appDistributionInspection, taken over
 * from 门店申请单 at the end of the first; putting a tile between them would change their picture. In
 * 库存管理 only 商品抽检 sets RemoteAppKey to FSMS, and that does not reach its neighbours. 新品审核 and 新品签核
 * ask for the action 审核 on two different paths, so 查询 on 新品申请 is not what opens them. 用户申请 carries
 * hiddenStack, while its counterpart in the MDM menu does not.
 */
export const scm: MenuGroup[] = [
  {
    moduleName: '业务管理',
    entries: [
      tile('StoreOrder', '门店订单', 'appStoreReplenishment', ['门店订单', '查询'], {
        RemoteAppKey: 'ERP',
        appType: 'SCM',
        hiddenStack: true,
      }),
      tile('SCMStoreApplicationOrder', '门店申请单', 'appDistributionInspection', ['门店申请单', '查询'], {
        RemoteAppKey: 'ERP',
        appType: 'SCM',
      }),
    ],
  },
  {
    moduleName: '业务管理',
    RemoteAppKey: 'ERP',
    entries: [
      page('SCMStoreApplicationOrderDetail', '门店申请单详情'),
      page('SCMStoreApplicationOrderAdd', '门店申请单新增'),
      page('SCMStoreApplicationOrderChoseDeliveryInOrder', '门店申请单选择调入单'),
      page('SCMStoreApplicationOrderEditItem', '门店申请单商品详情'),
      tile('userApply', '用户申请', 'userApplication', ['用户申请', '查询'], {hiddenStack: true}),
    ],
  },
  {
    moduleName: '业务管理',
    entries: [
      tile('InvoiceOrder', '发货单', 'appInvoice', ['发货单', '查询']),
      page('InvoiceOrderDetail', '发货单详情'),
      page('Advance', '发货单新增预约'),
      page('AppointmentRecordsNew', '发货预约'),
      page('AddProduct', '发货预约选择商品'),
      tile('NewProductApplication', '新品申请', 'appNewProduction', ['新品申请', '查询']),
      page('NewProductApplicationDetail', '新品申请详情'),
      tile('SupplyPrepare', '备货单', 'supplyPrepare', ['备货单', '查询']),
      page('SupplyPrepareDetail', '备货单详情'),
      tile('ReverseManagementList', '冲销管理', 'reverseManagement', ['冲销管理', '查询']),
      page('ReverseManagementDetail', '冲销管理详情'),
      tile('SampleDelivery', '样品寄送', 'appSampleDelivery', ['样品寄送', '查询']),
      page('SampleDeliveryDetail', '样品寄送详情'),
      page('SampleDeliveryDetailAdd', '新增样品寄送'),
      page('SampleDeliveryDetailExpress', '样品寄送选择快递'),
      page('SampleDeliveryGoodList', '样品寄送添加样品'),
      tile('GoodsCheckReport', '商品检测报告', 'appGoodsCheckReport', ['商品检测报告', '查询']),
      page('GoodsCheckReportDetail', '商品检测报告详情'),
      page('GoodsCheckReportRecords', '商品检测报告变更记录'),
    ],
  },
  {
    moduleName: '库存管理',
    entries: [
      tile('ScmStockQuery', '库存查询', 'appInventoryCheck', ['库存查询', '查询'], {appType: 'SCM'}),
      tile('SupplierSampling', '供应商抽检', 'supplierImage', ['供应商抽检', '查询']),
      page('SupplierSamplingDetail', '供应商抽检详情'),
      page('SupplierSamplingAudit', '供应商抽检审核页'),
      page('SupplierSamplingSelectSupplier', '供应商抽检详情选择供应商'),
      tile(FsmsRouteKeys.StoreHouse, '商品抽检', 'storeHouse', ['仓库商品抽检', '查询'], {RemoteAppKey: 'FSMS'}),
    ],
  },
  {
    moduleName: '业务管理',
    RemoteAppKey: 'FSMS',
    entries: [
      tile(FsmsRouteKeys.ProcurementPlan, '采购计划', 'storeHouse', ['采购计划', '查询'], {appType: 'SCM'}),
      tile(FsmsRouteKeys.NewProductSign, '新品审核', 'newProductSign', ['新品申请/集团总经理审核', '审核']),
      tile(FsmsRouteKeys.NewProductCompanySign, '新品签核', 'newProductCompanySign', [
        '新品申请/公司总经理审核',
        '审核',
      ]),
    ],
  },
  {
    moduleName: '数据',
    entries: [
      tile('ScmBusinessRebates', '营业返款', 'ScmBusinessRebates', ['营业返款', '查询'], {appType: 'SCM'}),
      tile('BuySaleStockAnalysis', '商品进销存查询', 'scmBuySaleSrockAnalysis', ['商品进销存查询', '查询']),
    ],
  },
  {
    moduleName: '业务管理',
    entries: [
      tile('AppPackagingDesk', '打包台', 'appPackagingDesk', ['打包中心', '查询']),
      page('AppPackagingDeskDetail', '打包台详情'),
      page('AppPackagingDeskDetailPrd', '包裹详情'),
      tile('ScmPackage', '打包发货', 'ScmScmPackageIcon', ['打包发货', '查询'], {appType: 'SCM'}),
      tile('DeliveryNoteOrder', '服务委托单', 'appInvoice', ['服务委托单', '查询']),
      page('DeliveryNoteDetail', '服务委托单详情'),
      page('DeliveryNoteAdvance', '服务委托单新增预约'),
      page('DeliveryNoteAppointmentRecords', '服务委托单预约'),
      tile('DeliveryNoteAddProduct', '服务委托预约选择商品', undefined, undefined),
      tile('PurchaseReturnOrder', '采购退货单', 'appPurchaseReturn', ['采购退货单', '查询'], {appType: 'SCM'}),
      page('PurchaseReturnOrderDetail', '采购退货单详情'),
      page('PurchaseReturnGoodsDetail', '采购退货单商品详情'),
    ],
  },
]
