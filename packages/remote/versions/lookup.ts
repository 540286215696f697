import {authModel} from '@tamo/core/session'
import {BuildConfig, EnvironmentConfig} from '@tamo/core/settings'
import {chooseVersion, type GrayFacts, matchesRules} from './rules'
import {getResource} from './storeFiles'

/** Whether somebody gets the gray release of an application, or of the native package ("apk"). */
export async function matchesGray(
  userId: GrayFacts['userId'],
  orgIds: GrayFacts['orgIds'],
  storeId: GrayFacts['storeId'],
  key: string,
) {
  const {rules = []} = (await getResource('grayRules'))[key] ?? {}
  return matchesRules(rules, {userId, orgIds, storeId})
}

/** The version that the signed-in person gets; null when there is none or it can't be told. */
export async function getRemoteAppVersion(app: string) {
  try {
    const table = await getResource('version')
    const {id, org_ids, store} = authModel.state.userInfos
    const gray = await matchesGray(id, org_ids, store?.id, app)
    const build = {branch: BuildConfig.BRANCH_NAME, appVersion: EnvironmentConfig.appVersion}
    return chooseVersion(table[app] ?? {}, build, gray)
  } catch (error) {
    console.error('获取版本信息失败:', error)
    return null
  }
}
