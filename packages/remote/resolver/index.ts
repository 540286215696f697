import {containerLoader} from '@tamo/phone/containers'
import {whichPhone} from '@tamo/phone/device'
import {documentsDirectory, isSegment} from '@tamo/phone/files'
import {HOST_APP_NAME, remoteAppsConfig} from '../containers'
import {appName} from '../containers/appName'
import {hotUpdateBridge} from '../updater'
import {firstDownload, getRemoteAppVersion, latestFirst, noteStart} from '../versions'

const isEntry = (script: string) => /^(RemoteApp|HostApp)/.test(script)

/** Tells where a script lies: the entry of an application, or one that its container asks for. */
export async function resolveScript(script: string, container = script) {
  const app = appName(container)
  // An application that runs has been found fit; its further scripts come without a network as well.
  const running = isEntry(script) ? undefined : globalThis.remoteAppVersion?.[app]
  const version = isSegment(script) && isSegment(app) ? (running ?? (await getRemoteAppVersion(app))) : null
  if (!version) {
    console.error(`无法获取 ${app} 的版本信息`)
    throw new Error(`无法解析 ${script} 的 URL`)
  }
  if (isEntry(script)) {
    await latestFirst(app)
    await firstDownload(app)
    await noteStart()
    await hotUpdateBridge.holdRemote(app)
    announce(app, version)
  }
  const file = isEntry(script) ? `${container}.container.bundle` : `${script}.chunk.bundle`
  const address = `file://${documentsDirectory}/rn-bundles/${app}/generated/${whichPhone()}/${file}`
  console.log('remote url', address)
  return address
}

function announce(app: string, version: string) {
  globalThis.remoteAppVersion = {...globalThis.remoteAppVersion, [app]: version}
}

/** The host runs already, so nobody asks where its script lies. */
async function announceHost() {
  const app = appName(HOST_APP_NAME)
  const version = await hotUpdateBridge.getInstalledRemoteVersion(app)
  if (version) announce(app, version)
}

announceHost().catch(error => console.warn('the version of the host is unknown', error))
for (const container of Object.keys(remoteAppsConfig)) containerLoader.setResolver(container, resolveScript)
