/*
 * Holds the to-dos of the demo as plain data, in one set for everybody and one more for head
 * office. Both sets have a part grouped by app and a part for engineering work. The trucks at the
 * end refer to stores by id.
 */
import type {EngineeringWaitHandle, WaitHandle} from '@tamo/core/requests/endpoints'

/**
 * The type demands all five apps here, whereas the head office's table may leave some out, as it
 * does WMS and HRS, so its readers must allow for undefined. Entries vary in their fields too:
 * 考勤确认 has a `year_month` but no `count`, and 新品申请 below has a `wait_handle_desc` in place of a
 * `memo`.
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
  HRS: [{name: '考勤确认', memo: '上月考勤月报待确认', year_month: '2026-11'}],
}

/** Head office has, beyond everybody's, a to-do of every other kind. */
export const headOfficeTasks: Partial<typeof tasks> = {
  ERP: [
    {name: '门店营业执照', memo: '营业执照尚未上传'},
    {name: '门店食品经营许可证', memo: '许可证照片不清晰，请重新上传'},
    {name: '门店经营环境', memo: '门头与店内照片待更新'},
    {name: '商圈规划', memo: '待审核的商圈', count: 2, state: 'INIT'},
    {name: '点位规划', memo: '待评审的点位', count: 5, state: 'INIT'},
    {name: '建店申请', memo: '待审批的申请', count: 1, state: 'AUDIT'},
    {name: '会员回访', memo: '本周待回访的会员', count: 6},
  ],
  SCM: [
    {name: '商品检测报告', memo: '即将过期的报告', count: 3, condition: {state: 'EXPIRING'}},
    {name: '新品申请', wait_handle_desc: '待审核的新品', count: 2, condition: {state: 'AUDIT'}},
    {name: '备货单', memo: '待确认的备货单', count: 2, condition: {state: 'INIT'}},
    {name: '冲销单', memo: '待审核的冲销单', count: 1, condition: {}},
  ],
  FSMS: [
    {name: '仓库巡检待审核', memo: '龙岗仓的巡检记录', count: 1, condition: {state: 'AUDIT'}},
    {name: '仓库巡检待发起', memo: '本月还没有巡检的仓库', count: 2},
  ],
}

/** The service lets nobody open this one. */
export const refusedTask = 7104

/**
 * The `business_id` is that of the work order, not of the to-do. Work orders count from 8101, the
 * construction projects below from 8201.
 */
export const engineeringTasks: EngineeringWaitHandle[] = [
  {id: 7101, title: '您有新工单待处理', content: '南山科技园店：冷柜不制冷', business_id: 8101},
  {id: 7102, title: '工单费用待确认', content: '福田中心店：更换灯箱，480 元', business_id: 8102},
]

/**
 * The ids go on from those above, so that both lists can be shown together without a clash.
 */
export const headOfficeEngineeringTasks: EngineeringWaitHandle[] = [
  {id: 7103, title: '施工项目待验收', content: '宝安体育中心店：水电工程已完工', business_id: 8201},
  {id: refusedTask, title: '新施工项目待分派', content: '广州天河北路店：由其他区域负责', business_id: 8202},
]

/** Trucks on their way, so that the stores differ in what waits for them. */
export const departures = [
  {id: 7201, store_id: 2001, car_name: '粤B·6T218', state: 'DEPARTED'},
  {id: 7202, store_id: 2002, car_name: '粤B·3K905', state: 'DEPARTED'},
  {id: 7203, store_id: 2002, car_name: '粤B·8M372', state: 'DEPARTED'},
]
