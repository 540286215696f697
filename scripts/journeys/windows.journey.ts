import assert from 'node:assert/strict'
import type {Locator, Page} from 'playwright-core'
import {openApp} from './browser'
import {button, drag, fingerOf} from './hands'
import {atHome, signIn, turn, unfold} from './person'
import type {Journey} from './types'

/** At the same spot, whatever comes to lie there in between. */
async function doubleTap(page: Page, target: Locator) {
  await target.click({trial: true})
  const {x, y, width, height} = (await target.boundingBox()) ?? assert.fail()
  const at = [x + width / 2, y + height / 2] as const
  await page.mouse.click(...at)
  await page.waitForTimeout(100)
  await page.mouse.click(...at)
  await page.waitForTimeout(400)
}

export default {
  name: 'windows: a double tap closes one; a notification leaves questions unanswered, and sheets for later',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const interrupt = async (fid: string) => {
      await turn(page, 'openNotice', 'service', JSON.stringify({type: '调入单', fid}))
      await unfold(page)
      await page.getByText(fid, {exact: true}).waitFor()
    }
    const askToDelete = async (name: string) => {
      const row = page.getByText(name, {exact: true})
      await row.click({trial: true})
      const {x, y} = (await row.boundingBox()) ?? assert.fail()
      await drag(await fingerOf(page), {x: x + 150, y: y + 5}, -120, 0)
      await button(page, `删除${name}`).click()
      await page.getByText('确认删除？').waitFor()
    }
    let deletions = 0
    page.on('request', request => {
      if (request.url().includes('querytemplate.delete')) deletions++
    })
    await signIn(page, 'zhouhm')
    await atHome(page)

    // Of a hundred templates one lies under each button of the question.
    await turn(page, 'openRoute', 'filterTemplatePage', {type: 'STORE'})
    await askToDelete('巡店路线 1')
    await interrupt('over the question')
    assert.equal(await page.getByText('确认删除？').count(), 0)
    // Another of the same kind doesn't take the first one's place.
    await interrupt('the next')
    await doubleTap(page, button(page, '返回'))
    await page.getByText('over the question', {exact: true}).waitFor()
    await doubleTap(page, button(page, '返回'))
    assert.equal(deletions, 0)
    await askToDelete('巡店路线 1')
    await doubleTap(page, button(page, '确认'))
    await page.getByText('巡店路线 1', {exact: true}).waitFor({state: 'detached'})
    await page.getByText('筛选模板', {exact: true}).click({trial: true})
    assert.equal(deletions, 1)

    await turn(page, 'openRoute', 'RemoteAppBase.KitSheets')
    const amount = page.getByPlaceholder('请输入数量')
    for (const type of ['窗口', '浮层']) {
      await button(page, type).click()
      await amount.fill('12')
      await interrupt(`over ${type}`)
      await amount.waitFor({state: 'hidden'})
      await button(page, '返回').click()
      assert.equal(await amount.inputValue(), '12')
      await button(page, '完成').click()
    }
  },
} satisfies Journey
