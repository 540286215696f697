import {roundTo, safeMath} from '@tamo/core/numbers'

export type FigureType = 'price' | 'percent'
/** A text may end in "%", or be masked with "*". */
export type FigureValue = number | string | null | undefined

/** What comes of a division by 0. */
export const isNoFigure = (value: FigureValue) => /^-?(Infinity|NaN)%?$/.test(String(value))

/** From a million on, prices are told in ten thousands; losses never are. */
export function figureText(value: FigureValue, type?: FigureType, unit: string | null = '') {
  const ownUnit = type === 'price' ? '(元)' : unit
  if ((!value && value !== 0) || isNoFigure(value)) return {text: '--', unit: ownUnit}
  if (type === 'price' && Number(value) > 999999) {
    return {text: roundTo(safeMath.divide(value, 10000), 2, 'ROUND_HALF_UP'), unit: '(万元)'}
  }
  return {text: String(value), unit: ownUnit}
}
