import {authModel} from '@tamo/core/session'
import {BuildConfig, EnvironmentConfig} from '@tamo/core/settings'
import {type GrayRuleTable, isRecord, type StoreFiles} from '../update-api'
import {chooseVersion, type GrayFacts, matchesRules} from './rules'
import {getResource} from './storeFiles'

function isGray(table: GrayRuleTable, key: string, facts: GrayFacts) {
  const entry = table[key] ?? {}
  if (!isRecord(entry)) throw new Error('灰度规则有误')
  return matchesRules(entry.rules ?? [], facts)
}

/** Whether somebody gets the gray release of an application, or of the native package ("apk"). */
export async function matchesGray(
  userId: GrayFacts['userId'],
  orgIds: GrayFacts['orgIds'],
  storeId: GrayFacts['storeId'],
  key: string,
) {
  return isGray(await getResource('grayRules'), key, {userId, orgIds, storeId})
}

export const storeFiles = async (): Promise<StoreFiles> => ({
  version: await getResource('version'),
  grayRules: await getResource('grayRules'),
})

/** The version that the signed-in person gets, or null for none. Fails when it can't be told. */
export async function lookUpVersion(app: string, files = storeFiles()) {
  try {
    const {version, grayRules} = await files
    const {id, org_ids, store} = authModel.state.userInfos
    const gray = isGray(grayRules, app, {userId: id, orgIds: org_ids, storeId: store?.id})
    const build = {branch: BuildConfig.BRANCH_NAME, appVersion: EnvironmentConfig.appVersion}
    return chooseVersion(version[app] === undefined ? {} : version[app], build, gray)
  } catch (error) {
    console.error('获取版本信息失败:', error)
    throw error
  }
}

/** The same, but null as well when it can't be told. */
export const getRemoteAppVersion = (app: string) => lookUpVersion(app).catch(() => null)
