/*
 * Holds one sample notification for each kind, as a name to show and a payload without its type.
 * `pushKnobs` adds the key as `type`, so BUILD_TASK is sent as {"type":"BUILD_TASK","fid":8001}.
 * The `Record` type makes the compiler ask for a sample when a kind is added. The names become
 * keys of a list there, so two equal ones would leave only the later sample.
 */
import type {NoticeKind, PushPayload} from '@tamo/business-base/push/payload'

/**
 * Fields aren't spelt alike in all samples: `task_id` here, `taskId` under APPROVAL. Keep each as
 * it is.
 */
const approval = {
  state: 'AUDIT',
  noticeType: 'TODO',
  process_definition_id: 'store-opening',
  process_instance_id: 'flow-2026-118',
  task_id: 'task-118',
  start_user_id: 8101,
  approval_data_id: 'data-118',
}

/** A notification of each type. */
export const sampleNotices: Record<NoticeKind, [name: string, payload: PushPayload]> = {
  REQUEST_ORDER: ['门店补货', {fids: ['BH2612001', 'BH2612002']}],
  门店补货单: ['门店补货（中文类型）', {fids: ['BH2612003']}],
  APPROVE_MISSION: ['审批任务', approval],
  审批任务: ['审批已结束（中文类型）', {state: 'PASS', fid: 'task-117'}],
  APPROVAL: ['审批被驳回', {noticeType: 'REJECT', taskId: 'task-119', processInstanceId: 'flow-2026-119'}],
  UNCONFIRM_POSORDER: [
    '收银订单未确认',
    {terminalCode: 'POS-03', transactionTime: '2026-12-20 18:42:10', transactionAmount: '86.50'},
  ],
  MERCHANT_REGISTER: ['商户进件', {}],
  STORE_APPLY: ['门店申请单', {fid: 'SQ2612001'}],
  BUILD_TASK: ['施工项目', {fid: 8001}],
  ORDER_CLIENT: ['我发起的工单', {fid: 8102}],
  ORDER_SERVER: ['派给我的工单', {fid: 8101}],
  STORE_PLAN: ['点位规划', {fid: 5201}],
  BUSINESS_PLAN: ['商圈规划', {fid: 5101}],
  STORE_PLAN_POOL: ['点位线索', {id: 5251}],
  REVIEW_PLAN: ['复盘报告', {fid: 5401}],
  调入单: ['调入单', {fid: 'DR2612001'}],
  调出单: ['调出单', {fid: 'DC2612001'}],
  盘点单: ['盘点单', {fid: 'PD2612001'}],
  采购收货单: ['采购收货单', {fid: 'SH2612001'}],
  采购退货单: ['采购退货单', {fid: 'TH2612001'}],
  备货单: ['备货单', {fid: 'BHD2612001', state: 'INIT', erp_purchase_fid: 'CG2612001'}],
  CLEW: ['招商线索', {fid: 5301}],
  IM: ['聊天消息', {id: '陈经理'}],
  SMS: ['指定页面', {url: 'RemoteAppErp.DepartDocument', params: {id: 1}}],
}
