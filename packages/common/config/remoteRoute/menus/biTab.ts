/*
 * Builds the report tab as titled groups of entries, each with a subtitle, an icon, a route and a
 * right. The routes are written out in full here, since these entries do not pass through the
 * catalogue.
 */
import {icons, images, type PictureReference} from '@tamo/common/assets'
import type {BiTabEntry, RemoteTabGroup} from '../types'

/**
 * The path is the permission to look up, not the label, and the action is fixed to 查询. For
 * example, 门店对比 with screen StoreCompared and path 店横对比 gets the route RemoteAppBi.StoreCompared
 * and the right ['店横对比', '查询']. Renaming a title therefore leaves the right untouched.
 */
const report = (title: string, subTitle: string, screen: string, path: string, icon: PictureReference): BiTabEntry => ({
  title,
  subTitle,
  route: `RemoteAppBi.${screen}`,
  isHasAuth: [path, '查询'],
  icon,
})

/**
 * Rights are shared on purpose of the path, not per screen: the first five reports all hang on
 * 营业收款报表, and 门店经营分析 and 门店综合分析 both on 门店经营状况分析, so granting one path opens several reports.
 * 消费券返款 uses the same right as the tile of that name in the FSS menu. 会员分析 is spread into a new
 * object because report takes no appType.
 */
export const biTab: RemoteTabGroup<BiTabEntry>[] = [
  {
    title: '门店经营',
    children: [
      report('日商分析', '数据全局预览', 'DayBusinessAnalysis', '营业收款报表', images.dayBusinessAnalysis),
      report('单店日销分析', '数据全局预览', 'DayBusinessAnalysisNew', '营业收款报表', images.dayBusinessAnalysisNew),
      report('销售分析', '数据全局预览', 'SaleAnalysisH5', '营业收款报表', images.storeAnalysis),
      report('支付分析', '多渠道看营业情况', 'PaymentAnalysis', '营业收款报表', images.paymentAnalysis),
      report('营业收款分析', '多渠道看营业情况', 'CollectionAnalysis', '营业收款报表', images.appCollectionAnlysis),
      report('消费券返款', '消费券返款情况', 'consumerRollRebateH5', 'APP消费券返款', images.ConsumerRollRebate),
      report('商品销售分析', '销售多维分析', 'ProductSalesAnalysis', '商品销售分析', images.salesAnalysis),
      report(
        '商品分层分析',
        '商品abc、me分析',
        'Stratificationanalysis',
        '商品分层分析',
        images.Stratificationanalysis,
      ),
      report('商品复购分析', '商品消费人群数据', 'GoodsRepurchase', '商品复购分析', images.GoodsRepurchase),
      report('异常单品', '商品缺货、断货预警', 'AbnormalItem', '异常单品', images.abnormalItem),
      report('时段销售分析', '按时段看销售趋势', 'TimePeriodAnalysis', '时段销售分析', images.timePeriodAnalysis),
      report(
        '短保商品报表',
        '短保质期商品统计',
        'ShortInsuranceGoodsAnalysis',
        '短保商品报表',
        images.shortInsuranceAnalysis,
      ),
      {
        ...report('会员分析', '会员核心指标一览', 'biMemberAnalysis', '会员分析', images.biMemberAnalysis),
        appType: 'ERP',
      },
    ],
  },
  {
    title: '运营分析',
    children: [
      report(
        '门店经营分析',
        '门店租售比、坪效等',
        'storeBusinessAnalysis',
        '门店经营状况分析',
        images.storeBusinessAnalysis,
      ),
      report('门店综合分析', '门店租售比、坪效等', 'ShopRunAnalysis', '门店经营状况分析', images.shopRunAnalysis),
      report('门店对比', '同纬度数据对比分析', 'StoreCompared', '店横对比', images.StoreCompared),
      report('区域销售分析', '按区域看销售数据', 'AreaSaleThinkIndex', '区域销售分析', images.areaSaleThink),
      report('门店销售统计', '多维度看分级门店', 'StoreSaleAnalysis', '门店销售分级统计', images.storeSaleRank),
      report('配送分析', '多维度看配送数据', 'DeliveryMargins', '配送分析', images.deliveryMargins),
      report('备货跟踪', '备货进度跟踪', 'StockingTracking', '备货跟踪', icons.stocking_tracking),
    ],
  },
  {
    title: '明细数据',
    children: [
      report('已结账单查询', '门店订单数据', 'PostOrder', '已结账单查询', images.postOrder),
      report('异常收银分析', '门店异常收银记录', 'AbnormalCashAnalysis', '异常收银分析', images.AbnormalCashAnalysis),
      report('单品业绩', '基础信息、采销配情况', 'ProductPerformance', '单品业绩', images.singleProduct),
    ],
  },
]
