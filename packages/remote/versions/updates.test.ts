/*
 * Runs the update checks from store to phone: releases go into a temporary store, local services
 * deliver them, and an in-memory cache keeps what is installed. The earlier tests share that store
 * and phone, so each builds on what the ones before have installed, and their order matters. Later
 * tests use pretend, which mocks requests and bridge so that downloads can be held, broken off or
 * counted. The five-minute cache of store files is emptied before each test, and mocks are
 * restored after it.
 */
import {mkdtemp, rm} from 'node:fs/promises'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import {brotliCompressSync, constants} from 'node:zlib'
import {authModel} from '@tamo/core/session'
import {EnvironmentConfig, settings} from '@tamo/core/settings'
import {documents, documentsDirectory} from '@tamo/phone/files/index.web'
import {installed} from '@tamo/phone/updater/installed.web'
import {afterAll, afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest'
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
  newcomers,
  underCheck,
  updateAllRemoteApp,
  updateRemoteApp,
} from '.'

const folder = await mkdtemp(join(tmpdir(), 'store-'))
const store = createBundleStore(folder)
const services = await servicesForTest({more: [store.service]})
EnvironmentConfig.bundlePrefix = settings.testBundleStoreUrl

// What a browser keeps between two starts.
const files = new Map<string, ArrayBuffer | string>()
// Bodies are kept as bytes and wrapped in a new Response at each match, because a Response can be
// read only once. keys gives full addresses, and delete cuts them back to the path.
vi.stubGlobal('caches', {
  open: async () => ({
    match: async (path: string) => (files.has(path) ? new Response(files.get(path)) : undefined),
    put: async (path: string, file: Response) => void files.set(path, await file.arrayBuffer()),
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
afterEach(() => vi.restoreAllMocks())
afterAll(async () => {
  await services.close()
  await rm(folder, {recursive: true})
})

const offer = (channels: unknown, app = erp) =>
  store.change<Record<string, unknown>>('bundles/browser/version.json', table => {
    table[app] = channels
  })

/**
 * Drops the applications that were up to date, so an empty list means that nothing was fetched and
 * nothing failed.
 */
const news = async () => (await updateAllRemoteApp()).filter(({result}) => result !== '已是最新版本')

test('an application that is opened on a new phone waits for the check that fetches it', async () => {
  // The 50 ms let firstDownload find no plan yet; the check is registered by then, so it waits
  // instead of failing.
  const check = new Promise(done => setTimeout(done, 50)).then(() => updateRemoteApp('remote-app-bi'))
  underCheck(check)
  await firstDownload('remote-app-bi')
  expect(await hotUpdateBridge.getInstalledRemoteVersion('remote-app-bi')).toBe('1.0.0')
})

test('a new phone gets everything once, however many checks run; afterwards only what is new', async () => {
  const [first, second] = await Promise.all([news(), news()])
  // Two and not three: the test before has fetched remote-app-bi. Equal lists and a single call
  // for the archive show that overlapping checks share a download.
  expect(first).toHaveLength(2)
  expect(second).toEqual(first)
  expect(services.callsTo(`/${archive('1.0.0')}`)).toHaveLength(1)
  expect(await checkAllRemoteUpdate()).toBe(false)
  expect(newcomers).toContain(erp)

  await release('1.1.0')
  // Without this the version.json of the first checks, less than five minutes old, would still
  // offer 1.0.0.
  clearVersionCache()
  expect(await checkAllRemoteUpdate()).toBe(true)
  expect(await news()).toEqual([{name: erp, result: '下载成功'}])
  expect(await hotUpdateBridge.getInstalledRemoteVersion(erp)).toBe('1.1.0')
  expect(newcomers).not.toContain(erp)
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
  ['missing', (path: string) => files.delete(path)],
  ['altered', (path: string) => files.set(path, 'other code')],
])('an application with a %s script is fetched again', async (_, damage) => {
  // A Map may lose the key at hand while its keys are walked. The store still offers the installed
  // version, so only the damage can cause the download.
  for (const path of files.keys()) if (/remote-app-bi.*chunk/.test(path)) damage(path)
  expect(await news()).toEqual([{name: 'remote-app-bi', result: '下载成功'}])
  expect(await news()).toEqual([])
})

/**
 * 201 MiB of zeros (210,763,776 bytes) pack into very little, so the archive is small on its way
 * and huge only once unpacked.
 */
const huge = () => brotliCompressSync(Buffer.alloc(201 << 20), {params: {[constants.BROTLI_PARAM_QUALITY]: 1}})
const full = Object.assign(new Error('Quota exceeded.'), {name: 'QuotaExceededError'})

test.each([
  ['an altered script', '2.0.0', async () => store.spoilNextArchive('alter'), '签名无效'],
  ['a download that breaks off', '2.1.0', async () => store.spoilNextArchive('cut'), '没有下载完'],
  ['a missing archive', '2.2.0', (version: string) => rm(join(folder, archive(version))), '404'],
  ['an archive without a chunk', '2.3.0', async () => store.spoilNextArchive('incomplete'), '缺少'],
  ['an archive of no end', '2.4.0', (version: string) => store.write(archive(version), huge()), '过大'],
  ['an update of a full phone', '2.5.0', async () => vi.spyOn(documents, 'write').mockRejectedValue(full), '空间不足'],
])(
  '%s is refused in words and leaves the old version',
  async (_, version, spoil, words) => {
    const before = await hotUpdateBridge.getInstalledRemoteVersion(erp)
    // Each case needs a version of its own, and its archive has to exist before it can be removed
    // or replaced.
    await release(version)
    await spoil(version)
    expect(await news()).toEqual([{name: erp, result: expect.stringMatching(`^下载失败: .*${words}`)}])
    expect(await hotUpdateBridge.getInstalledRemoteVersion(erp)).toBe(before)
  },
  120_000,
)

test('a version that is no single folder is never fetched', async () => {
  await offer({prod: '../remote-app-base/1.0.0'})
  expect((await news())[0].result).toContain('版本号不正确')
  await expect(updateRemoteApp(erp)).rejects.toThrow('版本号不正确')
})

test('a version that is written as a number is fetched once', async () => {
  await release('3')
  // Written after the release so that the table holds the number 3. Unless it is turned into a
  // text, it doesn't equal the installed '3', and the second check would fetch it again.
  await offer({prod: 3})
  expect(await news()).toEqual([{name: erp, result: '下载成功'}])
  expect(await news()).toEqual([])
})

test.each([
  ['says so, but has not installed it', async () => '下载成功', '安装后的版本不一致'],
  ['fails in English', () => Promise.reject(new Error('ENOSPC')), '更新出错，请稍后重试'],
])('a download has failed when the phone %s', async (_, downloadRemote, reason) => {
  await offer({prod: '4'})
  vi.spyOn(hotUpdateBridge, 'downloadRemote').mockImplementation(downloadRemote)
  expect(await news()).toEqual([{name: erp, result: `下载失败: ${reason}`}])
})

/** A store with these files, and a phone without applications whose downloads take as long as `download` does. */
function pretend(files: {version: object; grayRules?: object}, download = async (_app: string) => {}) {
  const versions = new Map<string, string | undefined>()
  vi.spyOn(updateApi, 'requestGrayJson').mockImplementation(async name => (files[name] ?? {}) as never)
  vi.spyOn(hotUpdateBridge, 'getInstalledRemoteVersion').mockImplementation(async app => versions.get(app) ?? '')
  vi.spyOn(hotUpdateBridge, 'downloadRemote').mockImplementation(async (address, app) => {
    await download(app)
    // The version is the last folder of the address: 'a/next/b' gives 'next'. A download that
    // throws doesn't get here, so its application stays absent.
    versions.set(app, address.split('/').at(-2))
    return '下载成功'
  })
  return versions
}

const [base, sms] = ['remote-app-base', 'remote-app-sms']
const next = {prod: 'next'}

test.each([
  ['a broken pattern', next, {rules: [{matches: {userId: {type: 'regex', value: '('}}}]}, '灰度规则有误'],
  ['a text for a rule', next, {rules: ['userId']}, '灰度规则有误'],
  ['a text for the channels', 'next', {}, '版本配置有误'],
])('%s is no good news, and stops no other application', async (_, channels, gray, reason) => {
  // Somebody has to be signed in: without a user id the condition is false before the broken
  // pattern is compiled, and the first case would report no failure.
  vi.spyOn(authModel, 'state', 'get').mockReturnValue({userInfos: {id: 1}} as never)
  pretend({version: {[erp]: channels, [sms]: next}, grayRules: {[erp]: gray}})
  expect(await news()).toEqual([
    {name: erp, result: `下载失败: ${reason}`},
    {name: sms, result: '下载成功'},
  ])
})

test('versions that cannot be had are no good news, and are not tried anew for every application', async () => {
  const asked = vi.spyOn(updateApi, 'requestGrayJson').mockRejectedValue(new Error('连接失败'))
  vi.useFakeTimers()
  // The retries pause for a second each, so the fake clock has to run beside the update, which
  // would otherwise never end.
  const [results] = await Promise.all([updateAllRemoteApp(), vi.runAllTimersAsync()])
  vi.useRealTimers()
  expect(new Set(results.map(({result}) => result))).toEqual(new Set(['下载失败: 连接失败']))
  // One request and three retries for the version file. The applications share its failure, and
  // the gray rules are asked for only after it, so not at all.
  expect(asked).toHaveBeenCalledTimes(4)
})

test('whoever opens an application waits for no download but its own, and hears why that failed', async () => {
  let arrive = () => {}
  const slow = new Promise<void>(done => {
    arrive = done
  })
  pretend({version: {[base]: next, [erp]: next, [sms]: next}}, async app => {
    if (app === base) await slow
    if (app === erp) throw new Error('更新包不完整')
  })
  const check = underCheck(updateAllRemoteApp())
  await firstDownload(sms)
  await expect(firstDownload(erp)).rejects.toThrow('下载失败: 更新包不完整')
  arrive()
  await check
  // One call each: whoever opens an application joins the planned download, and a failed one isn't
  // started again.
  expect(hotUpdateBridge.downloadRemote).toHaveBeenCalledTimes(3)
})

test.each(['at once', 'late'])(
  'whoever waits for a download that a gap breaks off %s waits for the next one',
  async at => {
    const {setNetwork} = (globalThis as unknown as {phone: {setNetwork(on: boolean): void}}).phone
    const downloads: {done(): void; fail(error: Error): void}[] = []
    pretend({version: {[sms]: next}}, () => new Promise((done, fail) => downloads.push({done, fail})))
    const breakOff = () => downloads[0].fail(new Error('网络中断'))
    let endCheck = () => {}
    // Keeps a check open until endCheck, so that firstDownload goes on hoping while the network is
    // off.
    underCheck(
      new Promise<void>(done => {
        endCheck = done
      }),
    )
    updateAllRemoteApp()
    const opened = firstDownload(sms)
    await vi.waitFor(() => expect(downloads).toHaveLength(1))
    setNetwork(false)
    if (at === 'at once') breakOff()
    // Longer than the 100 ms pause, so that firstDownload can look again while the phone is
    // offline.
    await new Promise(done => setTimeout(done, 150))
    setNetwork(true)
    // Registered before the first check ends, so there is no moment without a check that may bring
    // the application.
    underCheck(updateAllRemoteApp())
    endCheck()
    if (at === 'late') breakOff()
    await vi.waitFor(() => expect(downloads).toHaveLength(2))
    downloads[1].done()
    await opened
  },
)

test('a slow check does not put its version over that of a later one', async () => {
  const version = {[base]: next, [sms]: {prod: 'old'}}
  const versions = pretend({version}, async app => {
    if (app !== base) return
    // The table is changed in place, so the cached file shows it at once. 'new' is installed while
    // the slow check, which began with 'old' on offer, is still busy with remote-app-base.
    version[sms] = {prod: 'new'}
    await updateRemoteApp(sms)
  })
  await updateAllRemoteApp()
  expect(versions.get(sms)).toBe('new')
})

test('two archives are fetched at a time, the host last', async () => {
  const apps = ['host-app-tamo', ...REMOTE_APP_NAMES.map(appName)]
  const fetched: string[] = []
  let running = 0
  let most = 0
  pretend({version: Object.fromEntries(apps.map(app => [app, next]))}, async app => {
    fetched.push(app)
    most = Math.max(most, ++running)
    // Gives way for one timer turn, so that a third download, if it were let in, would be counted
    // before this one ends.
    await new Promise(done => setTimeout(done))
    running--
  })
  await updateAllRemoteApp()
  expect(most).toBe(2)
  expect(fetched).toHaveLength(apps.length)
  expect(fetched.at(-1)).toBe('host-app-tamo')
})
