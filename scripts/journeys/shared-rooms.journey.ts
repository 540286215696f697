/*
 * Publishes a small application and opens it inside the app, to see that both use the same theme,
 * overlay and menus. Publishing and the new menu title come before the page is opened, so the app
 * starts with both in place.
 */
import assert from 'node:assert/strict'
import {publish} from '../build/publish'
import {press} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: "an application finds the app's own theme, overlay and menus in all that it imports",
  async run({browser, host}) {
    const release = (rootComponent: string) =>
      publish(host.store, {apps: ['RemoteAppBpm'], version: '1.0.0', rootComponent})
    // A root component that imports from the business base must be refused by the publishing
    // itself, before the fitting one is released under the same version.
    await assert.rejects(release('./src/Root.tsx'), /Root\.tsx imports @tamo\/business-base\//)
    await release('./scripts/journeys/SharedRooms.tsx')
    await host.store.change<{title: string}[]>('app-router/prod/bi/tab.json', groups => {
      groups[0].title = '新送到的报表'
    })
    const page = await openAs('zhouhm', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBpm.OA_H5_PAGE')
    await page.getByText('全部导入').waitFor()
    await page.getByText('主题 blue').waitFor()

    await press(page, '锁定')
    const overlay = page.getByRole('progressbar')
    await overlay.waitFor()
    await overlay.waitFor({state: 'detached'})

    await press(page, '换菜单')
    await turn(page, 'pressBack')
    await page.getByRole('tab', {name: '数据', exact: true}).click()
    await page.getByText('新送到的报表').waitFor()
  },
} satisfies Journey
