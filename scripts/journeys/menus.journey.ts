/*
 * Opens one page from each of two tabs, first with the built-in menus and then with those
 * delivered by the service. Both rounds return the texts of the buttons they saw, and the two
 * results have to be equal.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {signIn, turn, unfold} from './person'
import type {Journey} from './types'

export default {
  name: 'the HRS and data tabs open their pages, and delivered menus show the same',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    await signIn(page, 'zhouhm')

    async function visit(tab: string, entry: RegExp, parameter: string) {
      await page.getByRole('tab', {name: tab, exact: true}).click()
      const button = page.getByRole('button', {name: entry})
      await button.waitFor()
      // Read before the button is pressed, while the tab's own buttons are still the ones on show.
      const texts = await page.getByRole('button').allInnerTexts()
      // Two clicks may open only one page, since a single step back has to remove it.
      await button.dblclick()
      await unfold(page)
      const handedOver = page.getByText(parameter, {exact: true})
      await handedOver.waitFor()
      await turn(page, 'pressBack')
      await handedOver.waitFor({state: 'detached'})
      return texts
    }
    const visitBoth = async () => [
      await visit('HRS', /^排班$/, '{"type":"SCHEDULE"}'),
      await visit('数据', /^支付分析/, 'pageName'),
    ]

    const builtIn = await visitBoth()
    const picture = page.waitForResponse(/\/bi\/images\//)
    await turn(page, 'refreshMenus')
    assert((await picture).ok(), "a delivered menu's picture is missing")
    assert.deepEqual(await visitBoth(), builtIn)
    // Joining flattens both lists into one text, and the s flag lets the dots run across line
    // breaks inside a button.
    assert.match(builtIn.join(), /工资单.*单品业绩/s)
  },
} satisfies Journey
