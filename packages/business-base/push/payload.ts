import {parseJson} from '@tamo/core/requests/json'

export const NOTICE_MODULE = {
  REQUEST_ORDER: 'REQUEST_ORDER',
  APPROVE_MISSION: 'APPROVE_MISSION',
  UNCONFIRM_POSORDER: 'UNCONFIRM_POSORDER',
  APPROVAL: 'APPROVAL',
  MERCHANT_REGISTER: 'MERCHANT_REGISTER',
  STORE_APPLY: 'STORE_APPLY',
  BUILD_TASK: 'BUILD_TASK',
  ORDER_CLIENT: 'ORDER_CLIENT',
  ORDER_SERVER: 'ORDER_SERVER',
  STORE_PLAN: 'STORE_PLAN',
  BUSINESS_PLAN: 'BUSINESS_PLAN',
  STORE_PLAN_POOL: 'STORE_PLAN_POOL',
  REVIEW_PLAN: 'REVIEW_PLAN',
  DELIVERY_IN_ORDER: '调入单',
  DELIVERY_OUT_ORDER: '调出单',
  STOCK_CHECK_ORDER: '盘点单',
  RECEIVE_ORDER: '采购收货单',
  RETURN_ORDER: '采购退货单',
  SUPPLY_PREPARE: '备货单',
  CLEW: 'CLEW',
  IM: 'IM',
  SMS: 'SMS',
} as const

export type NoticeKind = (typeof NOTICE_MODULE)[keyof typeof NOTICE_MODULE] | '门店补货单' | '审批任务'

type Id = number | string

/** What a notification carries. It comes from outside, so any member may be missing. */
export type PushPayload = {
  type?: string
  /** The document or record concerned. */
  fid?: Id
  fids?: Id[] | string
  /** Of a record in the point pool, or of a chat. */
  id?: Id
  /** Of an approval: "AUDIT" while it waits. */
  state?: string
  /** Of an approval: "URGE" (a reminder), "TODO", "REJECT" and others. */
  noticeType?: string
  process_definition_id?: Id
  process_instance_id?: Id
  task_id?: Id
  start_user_id?: Id
  approval_data_id?: Id
  taskId?: Id
  processInstanceId?: Id
  terminalCode?: Id
  transactionTime?: string
  transactionAmount?: number | string
  erp_purchase_fid?: Id
  /** A route's name. */
  url?: string
  params?: unknown
}

/** Takes a record or its JSON text, and fails on a text that is no JSON. */
export function recordOf(value: unknown): Record<string, unknown> {
  const record = typeof value === 'string' ? parseJson(value) : value
  return record && typeof record === 'object' ? record : {}
}

/** Some vendor channels wrap the payload, others don't. */
export function vendorPayload(notification: unknown): PushPayload {
  const record = recordOf(notification)
  return record.extra ? recordOf(record.extra) : record
}
