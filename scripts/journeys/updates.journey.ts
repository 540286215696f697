import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {publish} from '../build/publish'
import {openApp} from './browser'
import {atHome, openAs, signIn, turn, unfold} from './person'
import type {Journey, Surroundings} from './types'

const name = 'remote-app-erp'

const release = ({store}: Surroundings['host'], version: string, channel?: string) =>
  publish(store, {apps: ['RemoteAppErp'], version, channel})

/** Opens a screen of the application, which tells its version. */
async function showsVersion(page: Page, version: string) {
  await turn(page, 'openRoute', 'RemoteAppErp.DepartDocument')
  await unfold(page)
  await page.getByText(version, {exact: true}).waitFor()
}

async function restart(page: Page, press: () => Promise<unknown>) {
  await Promise.all([page.waitForEvent('load'), press()])
  await atHome(page)
}

/** Without a version, any will do. */
async function installed(page: Page, app: string, version?: string) {
  await page.waitForFunction(
    ([app, wanted]) => {
      const {phone} = window as unknown as {phone: {installedApps(): Record<string, {version: string}>}}
      const found = phone.installedApps()[app]
      return found && (!wanted || found.version === wanted)
    },
    [app, version] as const,
  )
}

export default {
  name: 'applications are updated while the app is open, and spoilt downloads are refused',
  async run({browser, host}) {
    await release(host, '1.0.0')
    const page = await openAs('lina', browser, host.url)
    await showsVersion(page, '1.0.0')

    // The first check has come to its last application.
    await installed(page, 'remote-app-sms')
    const fetched: string[] = []
    page.on('request', request => {
      if (request.url().endsWith('.tar.br')) fetched.push(request.url())
    })
    await release(host, '2.0.0')
    await turn(page, 'checkForUpdates')
    await page.getByText('新版本已就绪，是否直接重启?').waitFor()
    assert.equal(fetched.length, 1, `only the new archive is fetched, not ${fetched}`)
    await restart(page, () => page.getByRole('button', {name: '直接重启'}).click())
    await showsVersion(page, '2.0.0')

    await release(host, '3.0.0')
    host.store.spoilNextArchive('cut')
    await turn(page, 'checkForUpdates')
    await page.getByText(`${name}下载失败: 网络中断`).waitFor()

    host.store.spoilNextArchive('incomplete')
    await turn(page, 'checkForUpdates')
    await page.getByText(`${name}下载失败: 更新包不完整`).waitFor()

    host.store.spoilNextArchive('alter')
    await turn(page, 'checkForUpdates')
    await page.getByText(`${name}下载失败: 应用脚本的签名无效`).waitFor()
    host.store.spoilNextArchive('alter')
    await Promise.all([page.waitForResponse(/\.tar\.br$/), restart(page, () => page.reload())])
    await showsVersion(page, '2.0.0')

    // The browser has thrown the scripts away.
    await page.evaluate(() => caches.delete('documents'))
    await restart(page, () => page.reload())
    await showsVersion(page, '3.0.0')

    await release(host, '4.0.0-gray', 'prod-gray')
    const chosen = await openApp(browser, host.url)
    await signIn(chosen, 'zhouhm')
    await chosen.getByText('周慧敏').first().waitFor()
    await installed(chosen, name, '4.0.0-gray')
    // A widget of the home page may have started the version from before the sign-in.
    await restart(chosen, () => chosen.reload())
    await showsVersion(chosen, '4.0.0-gray')
  },
} satisfies Journey
