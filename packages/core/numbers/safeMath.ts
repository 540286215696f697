import {Decimal} from 'decimal.js'

const Exact = Decimal.clone({precision: 40})

/** Record fields arrive as they stand: what is missing, empty or not a number counts as 0. */
type Operand = number | string | null | undefined

function exact(operand: Operand) {
  const text = String(operand ?? '').trim()
  return text !== '' && Number.isFinite(Number(text)) ? new Exact(text) : new Exact(0)
}

export const safeMath = {
  add: (a: Operand, b: Operand) => exact(a).plus(exact(b)).toNumber(),
  multiply: (a: Operand, b: Operand) => exact(a).times(exact(b)).toNumber(),
  /** A quotient by 0 is 0. */
  divide(a: Operand, b: Operand) {
    const divisor = exact(b)
    return divisor.isZero() ? 0 : exact(a).dividedBy(divisor).toNumber()
  },
}
