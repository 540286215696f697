import {mkdtemp, rm} from 'node:fs/promises'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import {EnvironmentConfig, settings} from '@tamo/core/settings'
import {documentsDirectory} from '@tamo/phone/files'
import {installed} from '@tamo/phone/updater/installed.web'
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest'
import {createBundleStore} from '../../../backend/bundle-store'
import {servicesForTest} from '../../../backend/forTests'
import {archivePath, publish} from '../../../scripts/build/publish'
import {REMOTE_APP_NAMES} from '../containers'
import {appName} from '../containers/appName'
import {updateApi} from '../update-api'
import {hotUpdateBridge} from '../updater'
import {
  checkAllRemoteUpdate,
  clearVersionCache,
  firstDownload,
  underCheck,
  updateAllRemoteApp,
  updateRemoteApp,
} from '.'

const folder = await mkdtemp(join(tmpdir(), 'store-'))
const store = createBundleStore(folder)
const services = await servicesForTest({more: [store.service]})
EnvironmentConfig.bundlePrefix = settings.testBundleStoreUrl

// What a browser keeps between two starts.
const files = new Map<string, Response>()
vi.stubGlobal('caches', {
  open: async () => ({
    match: async (path: string) => files.get(path)?.clone(),
    put: async (path: string, file: Response) => void files.set(path, file),
    keys: async () => [...files.keys()].map(path => ({url: `http://localhost${path}`})),
    delete: async ({url}: {url: string}) => files.delete(new URL(url).pathname),
  }),
})

const erp = 'remote-app-erp'
const archive = (version: string) => archivePath('browser', erp, version, 'android')
const script = `${documentsDirectory}/rn-bundles/${erp}/generated/android/RemoteAppErp.container.bundle`
const release = (version: string) => publish(store, {version, apps: ['RemoteAppErp']})

beforeAll(() => publish(store, {version: '1.0.0', apps: ['RemoteAppErp', 'RemoteAppBase', 'RemoteAppBi']}))
beforeEach(() => {
  clearVersionCache()
  services.forgetCalls()
})
afterAll(async () => {
  await services.close()
  await rm(folder, {recursive: true})
})

const news = async () => (await updateAllRemoteApp()).filter(({result}) => result !== '已是最新版本')

test('an application that is opened on a new phone waits for the check that fetches it', async () => {
  const check = new Promise(done => setTimeout(done, 50)).then(() => updateRemoteApp('remote-app-bi'))
  underCheck(check)
  await firstDownload('remote-app-bi')
  expect(await hotUpdateBridge.getInstalledRemoteVersion('remote-app-bi')).toBe('1.0.0')
})

test('a new phone gets everything once, however many checks run; afterwards only what is new', async () => {
  const [first, second] = await Promise.all([news(), news()])
  expect(first).toHaveLength(2)
  expect(second).toEqual(first)
  expect(services.callsTo(`/${archive('1.0.0')}`)).toHaveLength(1)
  expect(await checkAllRemoteUpdate()).toBe(false)

  await release('1.1.0')
  clearVersionCache()
  expect(await checkAllRemoteUpdate()).toBe(true)
  expect(await news()).toEqual([{name: erp, result: '下载成功'}])
  expect(await hotUpdateBridge.getInstalledRemoteVersion(erp)).toBe('1.1.0')
})

test('a running application keeps its scripts until the restart', async () => {
  await hotUpdateBridge.holdRemote(erp)
  const running = await installed.read(script)
  await release('1.2.0')
  await updateRemoteApp(erp)
  expect(await hotUpdateBridge.getInstalledRemoteVersion(erp)).toBe('1.2.0')
  expect(await installed.read(script)).toEqual(running)
})

test.each([
  ['an altered script', '2.0.0', async () => store.spoilNextArchive('alter'), '签名无效'],
  ['a download that breaks off', '2.1.0', async () => store.spoilNextArchive('cut'), '没有下载完'],
  ['a missing archive', '2.2.0', (version: string) => rm(join(folder, archive(version))), '404'],
])('%s is refused in words and leaves the old version', async (_, version, spoil, words) => {
  const before = await hotUpdateBridge.getInstalledRemoteVersion(erp)
  await release(version)
  await spoil(version)
  expect(await news()).toEqual([{name: erp, result: expect.stringMatching(`^下载失败: .*${words}`)}])
  expect(await hotUpdateBridge.getInstalledRemoteVersion(erp)).toBe(before)
})

test('a version that is no single folder is never fetched', async () => {
  await store.change<Record<string, object>>('bundles/browser/version.json', table => {
    table[erp] = {prod: '../remote-app-base/1.0.0'}
  })
  expect((await news())[0].result).toContain('版本号不正确')
  await expect(updateRemoteApp(erp)).rejects.toThrow('版本号不正确')
})

test('two archives are fetched at a time, the host last', async () => {
  const apps = ['host-app-tamo', ...REMOTE_APP_NAMES.map(appName)]
  const files = {version: Object.fromEntries(apps.map(app => [app, {prod: 'next'}])), grayRules: {}}
  vi.spyOn(updateApi, 'requestGrayJson').mockImplementation(async name => files[name] as never)
  const fetched: string[] = []
  let running = 0
  let most = 0
  vi.spyOn(hotUpdateBridge, 'downloadRemote').mockImplementation(async (_, app) => {
    fetched.push(app)
    most = Math.max(most, ++running)
    await new Promise(done => setTimeout(done))
    running--
    return '下载成功'
  })
  await updateAllRemoteApp()
  expect(most).toBe(2)
  expect(fetched).toHaveLength(apps.length)
  expect(fetched.at(-1)).toBe('host-app-tamo')
})
