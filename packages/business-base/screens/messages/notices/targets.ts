/*
 * Works out where a notice leads, in two steps. The first gathers the params, reading the record
 * from the service for the modules that have one; the second picks the screen from the module, its
 * path and those params. Between them null means that the record is gone and undefined that
 * reading it failed, a difference that decides what the person is told.
 */
import {engineeringPages, screen, type Target} from '@tamo/common/config/targets'
import {isEngineering, type NoticeItem, noticeServer} from '@tamo/core/requests/endpoints'
import {businessDistrict, clueRoute, storePlan} from '@tamo/core/site-development'
import {textIn} from '@tamo/core/utilities'
import {attempt} from '../opening'

type Params = Record<string, unknown>

/** The service answers with an empty record for one that is gone. */
async function read(call: typeof noticeServer.getPointDetail, body: object) {
  const record = await attempt(call, body)
  // An empty record becomes null; a missing result passes through as it is, so a failure stays
  // distinct from a record that is gone.
  return record && (Object.keys(record).length ? record : null)
}

/** Where the screen can't do without its record: null when that is gone, undefined when reading it has failed. */
export async function getNavigateParams(item: NoticeItem): Promise<Params | null | undefined> {
  const id = item.business_id
  switch (item.module) {
    case 'BUSINESS_PLAN': {
      const plan = await read(noticeServer.getBusinessDetail, {id})
      return plan ? businessDistrict.formatRecord(plan) : {id}
    }
    case 'STORE_PLAN':
    case 'STORE_DISTRIBUTION': {
      const plan = await read(noticeServer.getPointDetail, {id})
      // This screen can load by id, so a missing record is no obstacle.
      return plan ? storePlan.formatRecord(plan) : {id}
    }
    case 'POTENTIAL_CLIENT':
      return {id, tabStatekey: 'CLIENT_INIT'}
    case 'CONSTRUCTION_PROJECT':
    case 'ORDER_CLIENT':
    case 'ORDER_SERVER':
      // Engineering pages are built from the business id in targetOf; what counts here is that the
      // params aren't empty-handed, or the notice would be told as not found.
      return {id: item.id}
    case 'REVIEW_PLAN':
      return {id, type: 'message'}
    case 'STORE_PLAN_POOL':
      return {id}
    case 'STORE_PLAN_NEAR':
      return {id: item.id, type: 'message'}
    case 'CLEW': {
      const clue = await read(noticeServer.getClueDetail, {id, notice_read: true})
      // The record is spread last, so an id of its own wins over the notice's.
      return clue && {id, ...clue}
    }
    case 'CLIENT_MANAGE':
      // Spreading null or undefined adds nothing, so the screen still gets id and type. A type in
      // the record replaces NORMAL, and targetOf chooses the client's screen by it.
      return {id, type: 'NORMAL', ...(await read(noticeServer.getClientManageDetail, {id}))}
    case 'BUILD_TASK':
      return {id, type: 'NORMAL', ...(await read(noticeServer.getBuildTaskDetail, {id}))}
    case 'STORE_APPLY':
      return {id, type: 'NORMAL', ...(await read(noticeServer.getPointApplyDetail, {fid: id}))}
    case 'INTENT_MONEY': {
      const money = await read(noticeServer.getIntentMoney, {fid: id, notice_read: true})
      return money && {id, ...money}
    }
    case 'AUDIT':
      return {fid: id, listTab: 'HISTORY'}
    default:
      // Ends as 未找到相关记录 when the notice has an app_path.
      return null
  }
}

/** Tells a screen where to come back to. */
export const withPreRoute = (params: Params) => ({...params, preRoute: 'noticeMessage'})

/** The screen of a notice, or in words why there is none; nothing where a failure has been told already. */
export function targetOf(item: NoticeItem, params: Params | null | undefined): Target | string | undefined {
  const {module, app_path, memo, business_id} = item
  // These two come before the params are looked at: a clue with neither path nor record is told as
  // moved to the pool, not as missing.
  if (module === 'POTENTIAL_CLIENT' && !app_path) return '该潜在客户已转意向客户或正式客户，请前往客户管理模块查看'
  if (module === 'CLEW' && !app_path) return '线索已转入潜在客户池，请前往潜在客户模块查看'
  // A failed read gives undefined, so nothing is said a second time.
  if (!params) return params === null ? '未找到相关记录' : undefined
  if (isEngineering(module)) return engineeringPages[module](business_id)

  const site = (name: string, more?: Params) => screen('Sds', name, withPreRoute({...params, ...more}))
  if (module === 'CLIENT_MANAGE')
    return site(params.type === 'CLUE' ? 'PotentialClientDetailEnd' : 'ClientMangeDetailNew')
  if (module === 'CLEW') return {route: clueRoute(params), params: withPreRoute(params)}
  // 已关闭 contains 关闭 and opens the task's own screen; other memos go on to app_path.
  if (module === 'BUILD_TASK' && /待施工|关闭/.test(textIn(memo))) return site('BuildTaskAdd')
  if (module === 'STORE_APPLY') return site('pointApplyDetail')
  if (module === 'INTENT_MONEY') return site('ClientManageIntentionNew', {fromPage: 'NoticePage'})
  // Stands after the modules with fixed screens, since those open without an app_path.
  if (!app_path) return '暂未开发'
  return module === 'AUDIT' ? screen('Bpm', app_path, withPreRoute(params)) : site(app_path)
}
