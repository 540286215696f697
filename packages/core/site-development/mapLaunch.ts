import {hasRight} from '@tamo/core/permissions'
import {authModel} from '@tamo/core/session'
import {BuildConfig, settings} from '@tamo/core/settings'
import type {NativeMapLaunchParams} from '@tamo/phone/site-map/types'

/** Spelt as the native screens read them. */
const flags: Record<string, [path: string, action: string]> = {
  editPoint: ['点位规划', '编辑'],
  queryPoint: ['点位规划', '查询'],
  secondEditPoint: ['点位规划/复评编辑', '编辑'],
  sharePoint: ['点位规划', '分享'],
  rejectPoint: ['点位规划', '否决'],
  deletePoint: ['点位规划', '删除'],
  auditPoint: ['点位规划', '审核'],
  firstAuditPoint: ['点位规划', '初评'],
  secondAuditPoint: ['点位规划', '复评'],
  transformPoint: ['点位规划/批量转交', '编辑'],
  editBuniess: ['商圈规划', '编辑'],
  deleteBuniess: ['商圈规划', '删除'],
  firstAuditBuniess: ['商圈规划', '初评'],
  secondAuditBuniess: ['商圈规划', '复评'],
  secondEditBuniess: ['商圈规划/复评编辑', '编辑'],
  rejectBuniess: ['商圈规划', '否决'],
}

/** The signed-in person and their rights for the native map, with what the caller has of its own. */
export function mapLaunchParams(own?: Partial<NativeMapLaunchParams>): NativeMapLaunchParams {
  const {access_token, company_id, name, id} = authModel.state.userInfos
  return {
    token: access_token,
    baseUrl: settings.webFrontEndUrl.replace(/\/?$/, '/'),
    companyId: company_id,
    userName: name,
    userId: id,
    environment: BuildConfig.ENV,
    ...Object.fromEntries(Object.entries(flags).map(([flag, right]) => [flag, hasRight(right)])),
    ...own,
  }
}
