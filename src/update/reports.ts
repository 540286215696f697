/*
 * Sends two reports on the versions that the signed-in person runs: the app's own from the
 * settings and the current one from the hot-update bridge. Both do nothing without a tel, and log
 * a failure instead of passing it on.
 */
import {authModel} from '@tamo/core/session'
import {EnvironmentConfig} from '@tamo/core/settings'
import {updateApi} from '@tamo/remote/update-api'
import {hotUpdateBridge} from '@tamo/remote/updater'

/** Tells the chain which version the signed-in person runs. */
export async function uploadAppVersion() {
  // Read before the first await, so the report stays with one person even if the account changes
  // meanwhile.
  const {tel, access_token, company_id} = authModel.state.userInfos
  if (!tel) return
  try {
    await updateApi.uploadVersion({
      token: access_token,
      version: EnvironmentConfig.appVersion,
      old_version: await hotUpdateBridge.getCurrentVersion(),
      company_id,
      operator: tel,
    })
  } catch (error) {
    console.error('上传版本失败', error instanceof Error ? error.message : error)
  }
}

export async function uploadLog() {
  const {tel, account, company_id} = authModel.state.userInfos
  if (!tel) return
  try {
    await updateApi.uploadUserLog({
      tel,
      name: account,
      company_id,
      appVersion: EnvironmentConfig.appVersion,
      currentVersion: await hotUpdateBridge.getCurrentVersion(),
    })
  } catch (error) {
    console.error('日志上传失败', error instanceof Error ? error.message : error)
  }
}
