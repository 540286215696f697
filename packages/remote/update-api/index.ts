/*
 * Reads the store's configuration files and sends version reports and log entries. Every read goes
 * through fetchJson, which turns an unreadable answer into an error but only casts the record, so
 * its fields stay unchecked. Both log calls end in sendLog; postLog adds the person and the
 * versions.
 */
import {accessHeaders, http} from '@tamo/core/requests'
import {authModel} from '@tamo/core/session'
import {BuildConfig, EnvironmentConfig, settings} from '@tamo/core/settings'
import {deviceFacts} from '@tamo/phone/device'
import {hotUpdateBridge} from '../updater'
import {readStoreFile} from './reading'
import type {ApkUpdateConfig, BundleUpdateConfig, RemoteVersionTable, StoreFiles} from './types'

export {compareVersion, isRecord, reasonOf, versionText} from './reading'
export type {
  ApkUpdate,
  ApkUpdateConfig,
  BundleUpdateConfig,
  GrayCondition,
  GrayRule,
  GrayRuleTable,
  RemoteVersionTable,
  StoreFiles,
} from './types'

/** No cache on the way may serve an old copy. */
async function fetchJson<T>(address: string): Promise<T> {
  // Taken as text because the quotes round bare versions have to be added before the parse.
  const {data} = await http<string>({
    responseType: 'text',
    url: address,
    headers: {'Cache-Control': 'no-cache', Pragma: 'no-cache'},
    params: {_t: Date.now()},
    // A check that waits for ever would hold up whoever opens an application meanwhile.
    timeout: 10_000,
  })
  const content = readStoreFile(data)
  // An answer with a code field ends here too. The message starts with a Chinese character, so
  // reasonOf passes it on to people.
  if (!content) throw new Error(`配置文件无法读取：${address.split('/').at(-1)}`)
  return content as T
}

/**
 * A function, so that the store's address is read at every call; system below is put together
 * once, on import.
 */
const updates = () => `${settings.bundleStoreUrl}/apk/${BuildConfig.BRANCH_NAME}`
const system = `${deviceFacts.systemName} - ${deviceFacts.systemVersion}`

type VersionInfo = {token?: string} & Record<string, unknown>

export const updateApi = {
  requestCheckBundle: () => fetchJson<RemoteVersionTable>(`${EnvironmentConfig.bundlePrefix}/version.json`),
  requestGrayJson: <Name extends keyof StoreFiles>(name: Name) =>
    fetchJson<StoreFiles[Name]>(`${EnvironmentConfig.bundlePrefix}/${name}.json`),
  requestApkConfig: (gray = false) =>
    fetchJson<ApkUpdateConfig>(`${updates()}/native-update${gray ? '-gray' : ''}.json`),
  requestBundleConfig: () => fetchJson<BundleUpdateConfig>(`${updates()}/bundle-update.json`),

  async uploadVersion(info: VersionInfo) {
    const machine = {
      mac_address: await deviceFacts.uniqueId(),
      update_type: 'HOT',
      machine_version: system,
      machine_name: await deviceFacts.deviceName(),
    }
    // info is spread last in the body, so its fields replace the machine's of the same name.
    await http({
      method: 'post',
      url: `${EnvironmentConfig.apiPrefix}/erp/qel.erp.user.app.update`,
      data: {...machine, ...info},
      headers: {'Content-Type': 'application/json', ...accessHeaders(info.token)},
    })
  },
  async uploadUserLog(info: object) {
    await sendLog({systemName: system, machine_name: await deviceFacts.deviceName(), ...info})
  },
}

const sendLog = (entry: object) =>
  http({method: 'post', url: `${EnvironmentConfig.logApiPrefix}/console.log`, data: entry})

/** Sends one record to the console-log service. */
export async function postLog(payload: object) {
  // When these facts can't be gathered, the entry is dropped with a line in the console; a failure
  // of sendLog itself reaches the caller.
  let about: object
  try {
    about = {
      systemName: system,
      machine_name: await deviceFacts.deviceName(),
      tel: authModel.state.userInfos.tel,
      appVersion: EnvironmentConfig.appVersion,
      currentVersion: await hotUpdateBridge.getCurrentVersion(),
    }
  } catch (error) {
    console.error('host-app-tamo postLog error', error)
    return
  }
  await sendLog({...about, ...payload})
}
