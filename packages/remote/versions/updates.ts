import {EnvironmentConfig, settings} from '@tamo/core/settings'
import {whichPhone} from '@tamo/phone/device'
import {isSegment} from '@tamo/phone/files'
import {HOST_APP_NAME, remoteAppsConfig} from '../containers'
import {appName} from '../containers/appName'
import {hotUpdateBridge} from '../updater'
import {getRemoteAppVersion} from './lookup'
import {isSafeSource} from './rules'

export type RemoteUpdateResult = {name: string; result: string}

export const downloaded = '下载成功'
export const upToDate = '已是最新版本'

const hostApp = appName(HOST_APP_NAME)

function archiveAddress(app: string, version: string) {
  if (!isSegment(version)) throw new Error(`版本号不正确：${version}`)
  const address = `${EnvironmentConfig.bundlePrefix}/rn-bundles/${app}/${version}/${app}tmp-${whichPhone()}.tar.br`
  if (!isSafeSource(address, settings.scriptPublicKey)) throw new Error('更新包的来源不安全')
  return address
}

const turns = new Map<string, Promise<string>>()

/** Downloads of one application run in turn; what an earlier check has fetched meanwhile isn't fetched again. */
function download(app: string, version: string) {
  const start = async () => {
    if ((await hotUpdateBridge.getInstalledRemoteVersion(app)) === version) return downloaded
    return hotUpdateBridge.downloadRemote(archiveAddress(app, version), app)
  }
  const running = (turns.get(app) ?? Promise.resolve()).then(start, start)
  turns.set(app, running)
  return running
}

/** The version that the application has to be brought to, if any. */
async function missingVersion(app: string) {
  const version = await getRemoteAppVersion(app)
  return version && version !== (await hotUpdateBridge.getInstalledRemoteVersion(app)) ? version : undefined
}

const allApps = () => Object.keys(remoteAppsConfig).map(appName)

export async function checkAllRemoteUpdate() {
  for (const app of allApps()) if (await missingVersion(app)) return true
  return false
}

type Task = {name: string; run(): Promise<string>}

async function planUpdates() {
  const tasks: Task[] = []
  const last: Task[] = []
  for (const name of allApps()) {
    const version = await missingVersion(name)
    if (!version) {
      tasks.push({name, run: async () => upToDate})
      continue
    }
    const run = () =>
      download(name, version).catch(error => {
        console.error(`下载 ${name} 失败:`, error)
        return `下载失败: ${error instanceof Error ? error.message : error}`
      })
    // The host's own scripts change only when everything that they open has changed.
    ;(name === hostApp ? last : tasks).push({name, run})
  }
  return [...tasks, ...last]
}

/** Brings every application up to date, two at a time. A download that fails stops no other; its result tells why. */
export async function updateAllRemoteApp() {
  const results: RemoteUpdateResult[] = []
  const tasks = await planUpdates()
  for (let next = 0; next < tasks.length; next += 2) {
    const pair = tasks.slice(next, next + 2)
    results.push(...(await Promise.all(pair.map(async ({name, run}) => ({name, result: await run()})))))
  }
  return results
}

/** The same for one application, but a failed download fails the call. */
export async function updateRemoteApp(app: string): Promise<RemoteUpdateResult> {
  const version = await missingVersion(app)
  return {name: app, result: version ? await download(app, version) : upToDate}
}

/** Checks that may still bring something, from their first question on. */
const checks = new Set<Promise<unknown>>()

export function underCheck<Result>(check: Promise<Result>) {
  checks.add(check)
  return check.finally(() => checks.delete(check))
}

/** On a new phone an application may be opened before the first check has fetched it. Only checks fetch anything. */
export async function firstDownload(app: string) {
  while (checks.size && !(await hotUpdateBridge.getInstalledRemoteVersion(app))) {
    await new Promise(done => setTimeout(done, 100))
  }
}
