import {type TraceSettings, traceCodeOf} from '../backend/traceCodes'
import {button, form, input, row, section} from './elements'

type App = {
  __SETTINGS__: {traceCode: TraceSettings}
  /** Once a scanner has been opened. */
  phone: {showCode?(text: string): boolean}
}

/** Holds a code before the open scanner, also on a computer without a camera. */
export function codeKnobs(frame: HTMLIFrameElement) {
  const app = () => frame.contentWindow as unknown as App
  function show(text: string) {
    if (!app().phone.showCode?.(text)) alert('应用没有在扫码')
  }
  const trace = (name: string, payload: object) =>
    button(name, () => show(traceCodeOf(app().__SETTINGS__.traceCode, payload)), 'quiet')

  return section(
    '相机扫码',
    form('对准相机', [input('标签上的码', '6901234567892')], show),
    row(
      trace('溯源码：带条码', {barCode: '6920001234562', id: 1207, storeId: 101}),
      trace('溯源码：只有商品', {id: 1207, storeId: 101}),
    ),
  )
}
