/*
 * Drives open web pages and the barcode scanner through functions that the running app puts on its
 * phone object. Those functions are looked up at each use, and their absence counts as nothing
 * being there to receive the input.
 */
import {notRunning, phone, settings, signedOut} from './app'
import {button, form, input, row, section} from './elements'

/** Opens the test page, and raises the events that open pages hear of. */
export function webPageKnobs(openRoute: (route: string, params: object) => void) {
  function raise(fields: string) {
    let event: object
    try {
      // Parsed before the phone is touched, so malformed input raises no event.
      event = JSON.parse(fields)
    } catch {
      throw new Error('内容不是 JSON')
    }
    phone().raiseNativeEvent?.(event)
  }
  // Called without an event, raiseNativeEvent only answers whether a page is listening. The result
  // is a reason not to go on, or false when nothing stands in the way.
  const noPage = () => signedOut() || (!phone().raiseNativeEvent?.() && '先打开一个网页')
  const noScanner = () => notRunning() || (!phone().scannerReady?.() && '应用没有在等扫码枪')
  const openTestPage = () => openRoute('baseWebView', {title: '测试页', url: `${settings.apiUrl}/test-page`})

  return section(
    '网页',
    row(button('打开测试页', openTestPage, signedOut)),
    form('扫码枪扫码', [input('条码', '6901234567892')], code => phone().scan?.(code), noScanner),
    form('发出原生事件', [input('内容 (JSON)', '{"type": "refresh", "id": 42}')], raise, noPage),
  )
}
