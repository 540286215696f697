/*
 * Submits a form several times while it is still incomplete, and looks each time for the message
 * of the uppermost wrong row. Between the attempts it fills in just enough for a different row to
 * become the first one.
 */
import {openApp} from './browser'
import {atHome, signIn, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'a long form: the uppermost wrong row comes into view with its message',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const submit = () => page.getByRole('button', {name: '提交'}).tap()
    // Asks the page what lies 2 pixels inside the message's left edge, at half its height. Only
    // the message itself will do, so one that is off the screen or under a header doesn't count.
    // It is asked again until it holds, which leaves time for scrolling.
    const inView = async (text: string) =>
      page.waitForFunction(
        message => {
          const {x, y, height} = message.getBoundingClientRect()
          return document.elementFromPoint(x + 2, y + height / 2) === message
        },
        await page.getByText(text).elementHandle(),
      )
    await signIn(page, 'lina')
    await atHome(page)
    await turn(page, 'openRoute', 'RemoteAppBase.KitForm')

    // The message of the field that is left moves the row below it, but doesn't cost it the tap.
    await page.getByPlaceholder('请输入门店名称').tap()
    await page.getByRole('button', {name: '请选择大区'}).tap()
    await page.getByRole('radio', {name: '华南'}).tap()
    await page.getByText('请输入/选择门店名称').waitFor()
    await page.getByRole('dialog').waitFor({state: 'detached'})

    await page.getByRole('checkbox', {name: '以上信息属实'}).tap()
    await submit()
    await inView('请输入/选择门店名称')

    await page.getByPlaceholder('请输入门店名称').fill('天河店')
    await page.getByRole('button', {name: '请选择类型'}).tap()
    await page.getByRole('radio', {name: '加盟店'}).tap()
    // With this message gone, the phone number is the next wrong row.
    await page.getByText('请输入/选择门店类型').waitFor({state: 'detached'})
    await page.getByRole('radio', {name: '月结'}).tap()
    await submit()
    await inView('请输入手机号码')

    // Mounted last, but it stands above the phone number.
    await page.getByRole('switch', {name: '需要发票'}).tap()
    await page.getByPlaceholder('最多 200 字').tap()
    await submit()
    // The phone number is still empty too, so this shows that position decides, not the order of
    // mounting.
    await inView('请输入/选择发票抬头')
  },
} satisfies Journey
