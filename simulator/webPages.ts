import {button, form, input, row, section} from './elements'

type App = {
  __SETTINGS__: {apiUrl: string}
  /** The second once a web page has been opened. */
  phone: object & {scan?(code: string): void; raiseNativeEvent?(fields: object): void}
}

/** Opens the test page, and raises the events that open pages hear of. */
export function webPageKnobs(app: () => App, openRoute: (route: string, params: object) => void) {
  function raise(fields: string) {
    try {
      app().phone.raiseNativeEvent?.(JSON.parse(fields))
    } catch (error) {
      alert(`内容不是 JSON：${error}`)
    }
  }
  const openTestPage = () => openRoute('baseWebView', {title: '测试页', url: `${app().__SETTINGS__.apiUrl}/test-page`})

  return section(
    '网页',
    row(button('打开测试页', openTestPage)),
    form('扫码枪扫码', [input('条码', '6901234567892')], code => app().phone.scan?.(code)),
    form('发出原生事件', [input('内容 (JSON)', '{"type": "refresh", "id": 42}')], raise),
  )
}
