/*
 * Opens the columns of two category trees with mouse and finger, and follows the count of what is
 * ticked. Thousands of rows hang below some branches, so a newly opened column may hold only a
 * fraction of them.
 */
import assert from 'node:assert/strict'
import {openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'trees in columns: a column opens as the mouse or a finger comes down, and draws only the rows in sight',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const box = (name: string) => page.getByRole('checkbox', {name, exact: true})
    const label = (name: string) => page.getByRole('button', {name, exact: true})
    // The count doesn't wait for anything, so a known row has to be there first.
    const drawsFew = async () => {
      await box('青禾').waitFor()
      assert.ok((await page.getByRole('checkbox').count()) < 100)
    }

    await turn(page, 'openRoute', 'RemoteAppBase.KitColumnTree')
    await label('品牌专区').hover()
    await page.mouse.down()
    // The mouse button is still down here: a column that opened only on release would fail.
    await drawsFew()
    await page.mouse.up()
    await label('乳品饮料').tap()
    await label('牛奶').tap()
    await box('有机牛奶').tap()
    await box('牛奶').click()
    await page.getByText('已勾选 46 个').waitFor()
    // Unticking this one child lowers the count by two, from 46 to 44.
    await box('有机牛奶').tap()
    await page.getByText('已勾选 44 个').waitFor()

    await turn(page, 'openRoute', 'RemoteAppBase.KitCategoryFilter')
    await box('全选').waitFor()
    await box('品牌专区').tap()
    await drawsFew()
    await box('青禾').click()
    await label('确定(1999)').tap()
    await page.getByText('确定了 1999 个：青谷').waitFor()
  },
} satisfies Journey
