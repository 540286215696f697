import assert from 'node:assert/strict'
import {openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'form fields: an entry replaces the old one, a hidden value takes no key, the back button cancels a choice',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const field = (name: string) => page.getByRole('textbox', {name})
    await turn(page, 'openRoute', 'RemoteAppBase.KitFields')

    for (const [name, hand, typed, shown] of [
      ['毛重', 'click', '7.5', '7.5'],
      ['成本价', 'tap', '9', '***'],
      ['毛重', 'tap', '8.25', '8.25'],
      ['盘点量', 'tap', '12.5', '12.5'],
    ] as const) {
      await field(name)[hand]()
      await page.keyboard.type(typed)
      assert.equal(await field(name).inputValue(), shown)
    }
    await page.getByText('边输入边报告：12.500').waitFor()

    await page.getByRole('button', {name: '单位 箱'}).tap()
    await page.getByRole('radio', {name: '瓶'}).tap()
    await turn(page, 'pressBack')
    await page.getByRole('radio', {name: '瓶'}).waitFor({state: 'detached'})
    await page.getByRole('button', {name: '单位 箱'}).waitFor()
  },
} satisfies Journey
