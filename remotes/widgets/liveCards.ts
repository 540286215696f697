/*
 * Asks the services for a card's data and turns the answer into the blocks that the card draws. A
 * card of `liveCards` goes to `askFor`, which posts to its `path`, and the data that comes back is
 * meant for the `parts` of the same card. No parts at all stand for nothing to show, while a
 * single missing figure shows as dashes, so that a gap is not taken for a zero.
 */
import {formatMoney} from '@tamo/core/numbers'
import {dataOf, ErpHttp, type RequestOptions} from '@tamo/core/requests'
import {entriesIn} from '@tamo/theme/entries'
import type {CardHead, Part, Row} from './types'

export type LiveCard<Data = unknown> = CardHead & {
  path: string
  /** Of the usual content; kept free while there is none. */
  height: number
  /** Said when the service has nothing. */
  empty: string
  /**
   * Written as a method on purpose of the types: its parameter is checked loosely, so a card for
   * one kind of data still fits `LiveCard<unknown>` in the table. As a property holding a function
   * it would not.
   */
  parts(data: Data): Part[]
}

/** The answer for the person's present store. */
export async function askFor({path}: LiveCard, options?: RequestOptions) {
  // The body is empty, so a card has no parameters of its own to send. A single record, or null,
  // is handed on as it came.
  const data = await dataOf(ErpHttp.post(path, {}, options))
  return Array.isArray(data) ? entriesIn(data) : data
}

/**
 * Checks `parts` against the data type named at the call, then forgets that type. Nothing checks
 * the answer at run time, which is why the fields are optional.
 */
const live = <Data>(card: LiveCard<Data>): LiveCard => card

const unknown = '--'
/**
 * `||` also replaces an empty text, which `??` would let through.
 */
const money = (value?: number) => formatMoney(value) || unknown
const unlessEmpty = (kind: Part['kind'], rows: Row[], unit?: string): Part[] =>
  rows.length ? [{kind, rows, unit}] : []

/** The widgets that ask the services. */
export const liveCards: Record<string, LiveCard | undefined> = {
  SaleAnalysis: live<{day?: string; money?: number; orders?: number}[]>({
    title: '销售分析',
    note: '近7日 · 元',
    page: 'RemoteAppBi.SaleAnalysisH5',
    path: '/bi/qel.bi.home.saletrend.find',
    height: 168,
    empty: '近7日暂无销售',
    parts(days) {
      // The last entry is shown as today's, so the days have to come oldest first.
      const last = days.at(-1)
      if (!last) return []
      // Money 1200 from 48 orders gives 25. Without orders there is nothing to divide by, and the
      // average shows as dashes.
      const each = last.money && last.orders ? last.money / last.orders : undefined
      return [
        {
          kind: 'figures',
          rows: [
            ['今日销售额', last.money ?? unknown],
            ['客单数', last.orders ?? unknown],
            ['客单价', money(each)],
          ],
        },
        {kind: 'line', rows: days.map(one => [one.day ?? '', one.money ?? unknown])},
      ]
    },
  }),
  SmsStoreRanking: live<{store_name?: string; score?: number}[]>({
    title: '门店排名',
    note: '本月巡店得分',
    page: 'RemoteAppSms.RankDetail',
    path: '/sms/qel.sms.home.storerank.find',
    height: 152,
    empty: '本月暂无排名',
    // Takes the first five in the order of the answer; nothing is sorted here.
    parts: stores =>
      unlessEmpty(
        'ranking',
        stores.slice(0, 5).map(one => [one.store_name ?? unknown, one.score ?? unknown]),
        '分',
      ),
  }),
  MyBalance: live<{available?: number; frozen?: number; credit?: number}>({
    title: '我的余额',
    page: 'RemoteAppBms.transactionDetails',
    path: '/bms/qel.bms.home.balance.read',
    height: 134,
    empty: '暂未开通账户',
    // Takes the record apart at once, so null must not get here. Each missing field shows dashes
    // without hiding the others.
    parts: ({available, frozen, credit}) => [
      {kind: 'amount', rows: [['可用余额(元)', money(available)]]},
      {
        kind: 'figures',
        rows: [
          ['冻结金额(元)', money(frozen)],
          ['授信额度(元)', money(credit)],
        ],
      },
    ],
  }),
  LoadingProgress: live<{total?: number; loaded?: number; delivered?: number}>({
    title: '装车进度/送达进度',
    note: '今日',
    path: '/tms/qel.tms.home.progress.read',
    height: 128,
    empty: '今日暂无配送任务',
    parts({total, loaded, delivered}) {
      // A total of zero means no deliveries today and leaves the card empty. A missing total goes
      // on and shows dashes.
      if (total === 0) return []
      // With 8 in total, 2 loaded gives 25. The `typeof` test keeps a count of 0 as 0 per cent,
      // and only a missing count becomes dashes.
      const share = (done?: number) => (total && typeof done === 'number' ? Math.round((done / total) * 100) : unknown)
      return [
        {
          kind: 'figures',
          unit: '单',
          rows: [
            ['配送单', total ?? unknown],
            ['已装车', loaded ?? unknown],
            ['已送达', delivered ?? unknown],
          ],
        },
        {
          kind: 'progress',
          rows: [
            ['装车进度', share(loaded)],
            ['送达进度', share(delivered)],
          ],
        },
      ]
    },
  }),
  SmsStoreTask: live<{name?: string; deadline?: string}[]>({
    title: '店内任务',
    note: '今日',
    page: 'RemoteAppSms.ShopTodoList',
    path: '/sms/qel.sms.home.storetask.find',
    height: 120,
    empty: '今日任务已全部完成',
    // Takes the first four. A task without a deadline gets an empty text, not dashes, since it
    // lacks nothing.
    parts: tasks =>
      unlessEmpty(
        'tasks',
        tasks.slice(0, 4).map(one => [one.name ?? unknown, one.deadline ? `${one.deadline} 前` : '']),
      ),
  }),
  EmsAddWorkOrder: live<{waiting?: number; repairing?: number; finished?: number}>({
    title: '发起工单',
    note: '设备、装修问题一键报修',
    button: {text: '我要报修', page: 'RemoteAppEms.emsWebRouteWorkOrderClientAdd'},
    path: '/ems/qel.ems.home.workorder.read',
    height: 44,
    empty: '本店暂无工单',
    parts: ({waiting, repairing, finished}) => [
      {
        kind: 'figures',
        rows: [
          ['待接单', waiting ?? unknown],
          ['维修中', repairing ?? unknown],
          ['本月完成', finished ?? unknown],
        ],
      },
    ],
  }),
}
