/*
 * Shows codes to the scanner that is open in the app: a typed one, or a trace code made from a
 * payload with the settings in force at the click.
 */
import {traceCodeOf} from '../backend/traceCodes'
import {notRunning, phone, settings} from './app'
import {button, form, input, row, section} from './elements'

/** Holds a code before the open scanner, also on a computer without a camera. */
export function codeKnobs() {
  const show = (text: string) => phone().showCode?.(text)
  // `notRunning` is asked first, so that `phone()` is left alone while no app runs.
  const noScanner = () => notRunning() || (!phone().showCode?.('') && '应用没有在扫码')
  const trace = (name: string, payload: object) =>
    button(name, () => show(traceCodeOf(settings.traceCode, payload)), noScanner)

  return section(
    '相机扫码',
    form('对准相机', [input('标签上的码', '6901234567892')], show, noScanner),
    row(
      trace('溯源码：带条码', {barCode: '6920001234562', id: 1207, storeId: 101}),
      trace('溯源码：只有商品', {id: 1207, storeId: 101}),
    ),
  )
}
