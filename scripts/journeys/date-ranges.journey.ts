import type {Locator, Page} from 'playwright-core'
import {openAs, turn} from './person'
import type {Journey} from './types'

const row = (within: Page | Locator, name: string, selected?: boolean) =>
  within.getByRole('option', {name, exact: true, selected})

/** Sets only the date: with the frames of a test clock a wheel comes to rest half-way while the machine is busy. */
const setDate = (page: Page, date: string) =>
  page.evaluate(date => {
    const {now} = Date
    const ahead = Date.parse(date) - now()
    Date.now = () => now() + ahead
    window.Date = new Proxy(Date, {
      construct(real, given, made) {
        return Reflect.construct(real, given.length ? given : [Date.now()], made)
      },
    })
  }, date)

async function futureIsRefused(page: Page) {
  await row(page, '16日').tap()
  await page.getByText('报表期间：2024-05-15').waitFor()
  await row(page, '15日', true).waitFor()

  await page.getByRole('radio', {name: '月', exact: true}).click()
  await row(page, '7月').click()
  await row(page, '7月', true).waitFor()
  await row(page, '5月', true).waitFor()
  await row(page, '4月').click()
  await page.getByText('报表期间：2024-04-01 至 2024-04-30').waitFor()
}

async function savedRange(page: Page) {
  const popup = page.getByRole('dialog')
  await page.getByRole('radio', {name: '2024-02-29~2024-03-15'}).tap()
  // A row that is tapped while its popup still rises is scrolled into view first, which turns the wheel.
  await popup.getByRole('button', {name: '确定'}).tap({trial: true})
  await row(popup, '27日').tap()
  await popup.getByText('2024年02月27日').waitFor()
  await popup.getByRole('button', {name: '确定'}).tap()
  await page.getByText('盘点时间：2024/02/27 00:00:00 至 2024/03/15 23:59:59').waitFor()
  await page.getByRole('radio', {name: '2024-02-27~2024-03-15'}).tap()
  await row(popup, '27日', true).waitFor()
}

export default {
  name: 'date ranges: wheels turn back from the future, a saved range is edited',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await setDate(page, '2024-05-15T10:00:00')
    await turn(page, 'openRoute', 'RemoteAppBase.KitDateRanges')
    await futureIsRefused(page)
    await savedRange(page)
  },
} satisfies Journey
