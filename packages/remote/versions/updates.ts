import {EnvironmentConfig, settings} from '@tamo/core/settings'
import {whichPhone} from '@tamo/phone/device'
import {isSegment} from '@tamo/phone/files'
import {HOST_APP_NAME, remoteAppsConfig} from '../containers'
import {appName} from '../containers/appName'
import {reasonOf} from '../update-api'
import {hotUpdateBridge} from '../updater'
import {plan} from './firstDownload'
import {lastStartFailed} from './lastStart'
import {lookUpVersion, storeFiles} from './lookup'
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

const isInstalled = async (app: string, version: string) =>
  (await hotUpdateBridge.getInstalledRemoteVersion(app)) === version

async function install(app: string, version: string) {
  const answer = await hotUpdateBridge.downloadRemote(archiveAddress(app, version), app)
  if (answer !== downloaded) throw new Error(answer)
  // Otherwise every start would fetch it again, and restart again where that is forced.
  if (!(await isInstalled(app, version))) throw new Error('安装后的版本不一致')
  return downloaded
}

const turns = new Map<string, Promise<string>>()

/** What the latest check wants: a slow one from before a sign-in must not put its version over the person's. */
const wanted = new Map<string, string>()

/** Applications that have come to a phone without them, or before they could run: nothing older runs of these. */
export const newcomers = new Set<string>()

/** Downloads of one application run in turn; what an earlier check has fetched meanwhile isn't fetched again. */
function download(app: string, asked: string) {
  const start = async () => {
    const version = wanted.get(app) ?? asked
    const before = await hotUpdateBridge.getInstalledRemoteVersion(app)
    if (before === version) return version === asked ? downloaded : upToDate
    // The host runs before any of its scripts are installed, and an application goes on when its own are damaged.
    const mayRun = before && !(await lastStartFailed())
    const isOlderThere = mayRun || app === hostApp || globalThis.remoteAppVersion?.[app]
    const result = await install(app, version)
    if (isOlderThere) newcomers.delete(app)
    else newcomers.add(app)
    return result
  }
  const running = (turns.get(app) ?? Promise.resolve()).then(start, start)
  turns.set(app, running)
  return running
}

/** The version that the application has to be brought to, if any. */
async function missingVersion(app: string, files = storeFiles()) {
  const version = await lookUpVersion(app, files)
  if (!version) return undefined
  wanted.set(app, version)
  return (await isInstalled(app, version)) ? undefined : version
}

const allApps = () => Object.keys(remoteAppsConfig).map(appName)

export async function checkAllRemoteUpdate() {
  const files = storeFiles()
  for (const app of allApps()) if (await missingVersion(app, files).catch(() => undefined)) return true
  return false
}

type Task = {name: string; run(): Promise<string>}

async function planUpdates() {
  // Asked for once: files that can't be had would be tried anew for every application.
  const files = storeFiles()
  const tasks: Task[] = []
  const last: Task[] = []
  for (const name of allApps()) {
    const failed = async (error: unknown) => {
      console.error(`下载 ${name} 失败:`, error)
      return `下载失败: ${reasonOf(error)}`
    }
    try {
      const version = await missingVersion(name, files)
      // The host's own scripts change only when everything that they open has changed.
      const queue = version && name === hostApp ? last : tasks
      const run = async () => (version ? download(name, version).catch(failed) : upToDate)
      queue.push({name, run: plan(name, run)})
    } catch (error) {
      tasks.push({name, run: () => failed(error)})
    }
  }
  return [...tasks, ...last]
}

/** Brings every application up to date, two at a time. One that fails stops no other; its result tells why. */
export async function updateAllRemoteApp() {
  const results: RemoteUpdateResult[] = []
  const tasks = await planUpdates()
  for (let next = 0; next < tasks.length; next += 2) {
    const pair = tasks.slice(next, next + 2)
    results.push(...(await Promise.all(pair.map(async ({name, run}) => ({name, result: await run()})))))
  }
  return results
}

/** The same for one application, but a failure fails the call. */
export async function updateRemoteApp(app: string): Promise<RemoteUpdateResult> {
  const version = await missingVersion(app)
  return {name: app, result: version ? await download(app, version) : upToDate}
}
