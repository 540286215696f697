/*
 * Holds the fixed records behind the home screen: waiting tasks by system, engineering work
 * orders, departures, notices and what the notices point to. Nothing is computed here; the parts
 * are tied together by ids alone. The business_id values 5201, 5301 and 5401 lead to records at
 * the end, and the departure names store 2001, so change both sides together.
 */
import type {EngineeringWaitHandle, NoticeItem, WaitHandle} from '@tamo/core/requests/endpoints'

/**
 * The entries differ on purpose in their optional fields: one condition has a state, another is an
 * empty object, the rest have none, and the HRS entry carries a month in place of a count. Code
 * that reads them has to cope with a missing count.
 */
export const tasks: Record<'ERP' | 'WMS' | 'SCM' | 'FSMS' | 'HRS', WaitHandle[]> = {
  ERP: [
    {name: '证件管理', memo: '食品经营许可证将在 30 天内到期', count: 1},
    {name: '商户进件', memo: '收款商户资料待补充', count: 1},
  ],
  WMS: [{name: '日管控待处理', memo: '冷藏柜温度记录待确认', count: 2}],
  SCM: [
    {name: '发货单', memo: '待发货的采购订单', count: 4, condition: {state: 'INIT'}},
    {name: '样品寄送', memo: '新品试吃样品待寄送', count: 1, condition: {}},
  ],
  FSMS: [{name: '质量提报', memo: '顾客反馈的商品待处理', count: 1}],
  HRS: [{name: '考勤确认', year_month: '2026-11'}],
}

/**
 * Work order 8102 is also the business_id of the newest notice below.
 */
export const engineeringTasks: EngineeringWaitHandle[] = [
  {id: 7101, title: '您有新工单待处理', content: '南山科技园店：冷柜不制冷', business_id: 8101},
  {id: 7102, title: '工单费用待确认', content: '福田中心店：更换灯箱，480 元', business_id: 8102},
]

/** Trucks on their way, so that the stores differ in what waits for them. */
export const departures = [{id: 7201, store_id: 2001, car_name: '粤B·6T218', state: 'DEPARTED'}]

/** Newest first. */
export const notices: NoticeItem[] = [
  {
    id: 6004,
    module: 'ORDER_CLIENT',
    business_id: 8102,
    title: '工单已完成',
    content: '福田中心店灯箱已更换，请确认费用',
    create_time: '2026-12-20 16:20:00',
    create_by: '刘工',
  },
  {
    id: 6003,
    module: 'STORE_PLAN',
    business_id: 5201,
    business_name: '宝安体育中心南门',
    memo: '点位“宝安体育中心南门”已通过评审',
    create_time: '2026-12-19 10:05:00',
    create_by: '周慧敏',
  },
  {
    id: 6002,
    module: 'CLEW',
    business_id: 5301,
    business_name: '黄先生',
    memo: '线索“黄先生”已分配给您，请在 24 小时内跟进',
    create_time: '2026-12-18 09:30:00',
    create_by: '系统',
  },
  {
    id: 6001,
    module: 'AUDIT',
    business_id: 5401,
    business_name: '建店申请 2026-118',
    memo: '建店申请等待您审批',
    create_time: '2026-12-17 18:42:00',
    create_by: '王建国',
  },
]

/** Records that the notices lead to. */
export const businessRecords = [
  {id: 5201, name: '宝安体育中心南门', address: '深圳市宝安区新湖路', area: 68, state: 'AUDITED'},
  {id: 5301, name: '黄先生', tel: '13922220001', city: '深圳', state: 'FOLLOWING'},
  {id: 5401, name: '建店申请 2026-118', store_name: '深圳宝安体育中心店', state: 'INIT'},
]
