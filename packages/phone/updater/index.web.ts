import {publicKey} from '../containers/publicKey'
import {checkedScript} from '../containers/signature'
import {isSegment} from '../files/index.web'
import {restartApp} from '../restart/index.web'
import {unpack} from './archive'
import {installed} from './installed.web'
import type {HotUpdateModule} from './types'

export {UpdateModule} from './package.web'

/** No application comes near it, and a phone has no room for more. */
const sizeLimit = 200 << 20

function brokeOff(cause: unknown): never {
  throw new Error('网络中断，更新包没有下载完', {cause})
}

async function fetchArchive(address: string) {
  // One that never ends would hold up every later download of the application.
  const reply = await fetch(address, {signal: AbortSignal.timeout(60_000)}).catch(brokeOff)
  if (!reply.ok) throw new Error(`服务器没有这个更新包 (${reply.status})`)
  // The browser undoes the Brotli on the way.
  const archive = await reply.arrayBuffer().catch(brokeOff)
  if (archive.byteLength > sizeLimit) throw new Error('更新包过大，已拒绝')
  return archive
}

async function downloadRemote(address: string, app: string) {
  const [version, name] = address.split('/').slice(-2)
  if (![version, name, app].every(isSegment)) throw new Error('更新包的地址不正确')
  const scripts = unpack(await fetchArchive(address), app)
  await Promise.all([...scripts.values()].map(script => checkedScript(script, publicKey)))
  await installed.switchTo(app, version, scripts)
  return '下载成功'
}

const nothing = async () => undefined

export const NativeHotUpdate: HotUpdateModule = {
  downloadRemote,
  getInstalledRemoteVersion: installed.version,
  holdRemote: async app => installed.hold(app),
  getCurrentVersion: async () => (await installed.version('host-app-tamo')) || '1',
  restartApp,
  runDownload: nothing,
  installApk: nothing,
  hasUpdate: nothing,
  checkRemoteVersion: nothing,
  downloadRouter: nothing,
}
