/*
 * Lists the BMS tiles and the pages behind them, with routes taken from BmsRouteKeys except for
 * checkInfo. Most of the meaning lies in the rights and in the order, because pages take over the
 * picture of an earlier entry.
 */
import {anyOf, type MenuGroup, page, tile} from '../menu'
import {BmsRouteKeys} from '../names'

/**
 * The tiles accept a right from either of two permission paths, mostly one with (APP) and one
 * without, so a user who holds just one of them gets in. The nested anyOf in 账户信息 and 账户明细 adds
 * sub-paths as further alternatives; an "or" inside an "or" widens the choice and demands nothing
 * more. The groups 档案 and 收单 come back after 账户往来 with pages only. From 确认签名 to the end no entry
 * brings a picture, so all of these pages show monthlyReconciliation, and merging the repeated
 * groups into the first ones would change that.
 */
export const bms: MenuGroup[] = [
  {
    moduleName: '档案',
    entries: [
      tile(
        BmsRouteKeys.merchantRegister,
        '商户进件',
        'merchantRegister',
        anyOf(['商户进件(APP)', '查询'], ['商户进件', '查询']),
      ),
      tile(
        BmsRouteKeys.accountInfo,
        '账户信息',
        'moneyCount',
        anyOf(
          ['账户信息', '查询'],
          ['账户信息(APP)', '查询'],
          anyOf(
            ['账户信息(APP)/转账指引', '查询'],
            ['账户信息/转账指引', '查询'],
            ['账户信息(APP)/组织范围', '查询'],
            ['账户信息/组织范围', '查询'],
          ),
        ),
      ),
      tile(
        BmsRouteKeys.acquiringAuthentication,
        '收单认证',
        'acquiringAuthentication',
        anyOf(['收单认证(APP)', '查询'], ['收单认证', '查询']),
      ),
    ],
  },
  {
    moduleName: '收单',
    entries: [
      tile(
        BmsRouteKeys.onlineTransaction,
        '商品收单明细',
        'appOnlineTransaction',
        anyOf(['商品收单明细(APP)', '查询'], ['商品收单明细', '查询']),
      ),
      tile(
        BmsRouteKeys.transactionSummary,
        '商品收单汇总',
        'transactionSummary',
        anyOf(['商品收单汇总(APP)', '查询'], ['商品收单汇总', '查询']),
      ),
      tile(
        BmsRouteKeys.onlineTransactionCard,
        '卡收单明细',
        'appCardOnlineTransaction',
        anyOf(['卡收单明细(APP)', '查询'], ['卡收单明细', '查询']),
      ),
      tile(
        BmsRouteKeys.transactionSummaryCard,
        '卡收单汇总',
        'appCardTransactionSummary',
        anyOf(['卡收单汇总(APP)', '查询'], ['卡收单汇总', '查询']),
      ),
    ],
  },
  {
    moduleName: '账户往来',
    entries: [
      tile(BmsRouteKeys.accounting, '记账户', 'moneyCount', anyOf(['记账户(APP)', '查询'], ['记账户', '查询'])),
      tile(
        BmsRouteKeys.transactionDetails,
        '账户明细',
        'summaryTable',
        anyOf(
          ['账户明细(APP)', '查询'],
          ['账户明细', '查询'],
          anyOf(
            ['账户明细(APP)/交易明细', '查询'],
            ['账户明细/交易明细', '查询'],
            ['账户明细(APP)/余额明细', '查询'],
            ['账户明细/余额明细', '查询'],
          ),
        ),
      ),
      tile(
        BmsRouteKeys.monthlyReconciliation,
        '月度对账单',
        'monthlyReconciliation',
        anyOf(['月度对账单(APP)', '查询'], ['月度对账单/APP查询', '查询']),
      ),
      page(BmsRouteKeys.confirmSign, '确认签名'),
      page(BmsRouteKeys.moneyIn, '充值'),
      page(BmsRouteKeys.payOut, '提现'),
    ],
  },
  {moduleName: '档案', entries: [page('checkInfo', '商户进件修改')]},
  {moduleName: '收单', entries: [page(BmsRouteKeys.orderDetailTable, '订单表格')]},
  {
    moduleName: '档案',
    entries: [
      page(BmsRouteKeys.orderDetail, '订单详细'),
      page(BmsRouteKeys.shopDetail, '商户明细'),
      page(BmsRouteKeys.chartDisplay, '收支统计'),
      page(BmsRouteKeys.onlineTransactionDetail, '交易详情'),
      page(BmsRouteKeys.onlineTransactionShopDetail, '交易详情'),
      page(BmsRouteKeys.onlineTransactionDetailCard, '交易详情'),
      page(BmsRouteKeys.payOutRecord, '提现记录'),
    ],
  },
]
