import {getRouteName} from '@tamo/common/config/remoteRoute/routeName'
import {authModel} from '@tamo/core/session'
import {routesWithGivenRequest} from '../screens/selection/screens'
import type {NoticeKind, PushPayload} from './payload'

/** What a notification opens. */
export type Target = {route: string; params: object} | 'point' | 'businessDistrict' | 'clue' | 'unconfirmedOrder'

type Row = {
  /** The path that the person has to be allowed to view. */
  right?: string
  target(payload: PushPayload): Target | undefined
}

const screen = (app: string, name: string, params: object) => ({route: getRouteName(app, name), params})

const erpDocument = (right: string, name: string): Row => ({right, target: ({fid}) => screen('Erp', name, {fid})})

const engineering = (name: string): Row => ({target: ({fid}) => screen('Ems', name, {id: fid})})

/** One page shows all approvals; `own` tells it which. */
function approvalPage({noticeType, task_id, process_instance_id}: PushPayload, own?: object) {
  if (noticeType === 'URGE') return
  const fromExternal = JSON.stringify({noticeType, task_id, process_instance_id})
  return screen('Bpm', 'OA_H5_PAGE', {...own, params: {onlyCenter: true, fromExternal}})
}

/** A task that waits for the person, or the record of one that is decided. */
function approvalTask(payload: PushPayload) {
  const {fid, state, noticeType, task_id} = payload
  if (state !== 'AUDIT') return screen('Bpm', 'OA_H5_PAGE', {fid, listTab: 'HISTORY', params: {onlyCenter: true}})
  const listTab = noticeType === 'TODO' ? 'TODO' : 'SEND'
  return approvalPage(payload, {
    type: 'DETAIL',
    listTab,
    search_type: listTab,
    process_definition_id: payload.process_definition_id,
    process_instance_id: payload.process_instance_id,
    task_id,
    start_user_id: payload.start_user_id,
    user_id: authModel.state.userInfos.center_id,
    fid: task_id,
    approval_data_id: payload.approval_data_id,
  })
}

const replenishment: Row = {
  right: '门店补货单',
  target: ({fids}) => screen('Erp', 'StoreReplenishment', {fids, state: 'AUDIT'}),
}

/**
 * Whether a notification would have a request of its choice sent in the person's name. Its parameters count as well: a
 * selector goes back to the screen that they name.
 */
const givesRequest = (value: unknown): boolean =>
  value instanceof Object ? Object.values(value).some(givesRequest) : routesWithGivenRequest.has(String(value))

const isPlain = (value: unknown) => ![value].flat().some(one => one instanceof Object)

const holdsPlain = (record: unknown) => Object.values(Object(record)).every(isPlain)

/**
 * Anybody may have sent it. Ids, texts, lists of them, and a record of such as `params`, which web pages get: any other
 * record is what only the app's own screens hand back, such as the supplier of an order that is being written.
 */
const mayCome = ({params, ...own}: {params?: unknown}) => holdsPlain(own) && holdsPlain(params)

function namedScreen({url, params}: PushPayload) {
  const target = {route: String(url), params: params instanceof Object ? params : {}}
  return url && mayCome(target.params) && !givesRequest(target) ? target : undefined
}

const rows: Record<NoticeKind, Row> = {
  REQUEST_ORDER: replenishment,
  门店补货单: replenishment,
  APPROVE_MISSION: {target: approvalTask},
  审批任务: {target: approvalTask},
  APPROVAL: {
    target: ({noticeType, taskId, processInstanceId}) =>
      approvalPage({noticeType, task_id: taskId, process_instance_id: processInstanceId}),
  },
  UNCONFIRM_POSORDER: {target: () => 'unconfirmedOrder'},
  MERCHANT_REGISTER: {right: '商户进件', target: () => screen('Bms', 'merchantRegister', {})},
  STORE_APPLY: {
    right: '门店申请单',
    target: ({fid, state}) => screen('Erp', 'StoreApplicationOrderDetail', {fid, state: state || 'APPROVE'}),
  },
  BUILD_TASK: engineering('emsWebRouteConstructionManageDetailNew'),
  ORDER_CLIENT: engineering('emsWebRouteWorkOrderClientDetail'),
  ORDER_SERVER: engineering('emsWebRouteWorkOrderServerDetail'),
  STORE_PLAN: {target: () => 'point'},
  BUSINESS_PLAN: {target: () => 'businessDistrict'},
  STORE_PLAN_POOL: {right: '点位线索', target: ({id}) => screen('Sds', 'poolDetail', {id})},
  REVIEW_PLAN: {target: ({fid}) => screen('Sds', 'PointApplyAddReviewReport', {id: fid, type: 'message'})},
  调入单: erpDocument('调入单', 'DeliveryInOrderDetail'),
  调出单: erpDocument('调出单', 'DeliveryOrderDetail'),
  盘点单: erpDocument('库存盘点', 'StockCheckOrderDetail'),
  采购收货单: erpDocument('采购收货单', 'PurchaseReceiveDetail'),
  采购退货单: erpDocument('采购退货单', 'PurchaseReturnDetail'),
  备货单: {
    right: '备货单',
    target: ({fid, state, erp_purchase_fid}) => screen('Scm', 'SupplyPrepareDetail', {fid, state, erp_purchase_fid}),
  },
  IM: {target: ({id}) => screen('Im', 'ChatScreen', {id})},
  CLEW: {right: '线索管理', target: () => 'clue'},
  SMS: {target: namedScreen},
}

const byType = new Map<unknown, Row>(Object.entries(rows))

export const rowFor = ({type}: PushPayload) => byType.get(type)
