/*
 * Enters values into form fields by click and tap, then cancels a choice from a list. The keys go
 * to whatever has the focus, as they do for a person.
 */
import assert from 'node:assert/strict'
import {openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'form fields: an entry replaces the old one, a hidden value takes no key, all lines show, back cancels a choice',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const field = (name: string) => page.getByRole('textbox', {name})
    await turn(page, 'openRoute', 'RemoteAppBase.KitFields')

    // The gross weight comes twice: 8.25 has to replace 7.5 and not be appended to it. The cost
    // price keeps its asterisks although a 9 is typed.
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

    await field('送货车辆').fill('南门\n登记车牌\n三号口')
    // Equal heights mean that nothing is left to scroll, so all three lines are in sight.
    assert.ok(await field('送货车辆').evaluate(({clientHeight, scrollHeight}) => clientHeight === scrollHeight))

    await page.getByRole('button', {name: '单位 箱'}).tap()
    await page.getByRole('radio', {name: '瓶'}).tap()
    await turn(page, 'pressBack')
    await page.getByRole('radio', {name: '瓶'}).waitFor({state: 'detached'})
    // Back has dropped the tapped 瓶, and the field still says 箱.
    await page.getByRole('button', {name: '单位 箱'}).waitFor()
  },
} satisfies Journey
