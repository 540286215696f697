/*
 * Lists FSS tiles whose groups name BMS as RemoteAppKey, which entryRoute gets along with the
 * system. 营业返款 alone sets an appType, and storeFeeDetail shows the picture of 门店费用.
 */
import {type MenuGroup, page, tile} from '../menu'

export const fss: MenuGroup[] = [
  {
    moduleName: '门店结算',
    RemoteAppKey: 'BMS',
    entries: [
      tile('storeFee', '门店费用', 'operatingIncomeIcon', ['门店费用', '查询']),
      page('storeFeeDetail', '详情'),
    ],
  },
  {
    moduleName: '门店返款',
    RemoteAppKey: 'BMS',
    entries: [
      tile('consumerRollRebate', '消费券返款', 'ConsumerRollRebate', ['APP消费券返款', '查询']),
      tile('prepaidCardRefund', '卡返款', 'prepaidCardRefund', ['卡返款查询', '查询']),
      tile('businessRebates', '营业返款', 'ScmBusinessRebates', ['营业返款', '查询'], {appType: 'FSS'}),
    ],
  },
]
