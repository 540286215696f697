/** Inclusive bounds; MEMO is the longest memo text. */
export const RANGE = {
  MAX: {MONEY: 999999999.99, PRICE: 999999999.9999, QUANTITY: 999999999.999, MEMO: 200},
  MIN: {MONEY: -999999999.99, PRICE: 0, QUANTITY: -999999999.999},
} as const

/** Decimal places and the text of zero. */
export const ZERO = {
  FIXED: {QUANTITY: 3, MONEY: 2, PRICE: 4},
  FORMAT: {QUANTITY: '0.000', MONEY: '0.00', PRICE: '0.0000'},
} as const

export const REGEX = {
  // The first class is the range from "+" to "0", so ".5" and "01", typed on the way to a number, pass as well.
  NUMBER: /^[+-0]?(0|([1-9]\d*))(\.\d+)?$/,
  NONNEGATIVE: /^\d+(\.\d+)?$/,
  POSITIVEINTNUMBER: /^[1-9]+[0-9]*$/,
  VOLUME: /^(([1-9]\d{1,2}(\.\d{1,2})?)|\d((\.\d{1,2})?)|1000|1000.0|1000.00)$/,
  TEL: /^1[3456789]\d{9}$/,
  IDCARD: /(^\d{15}$)|(^\d{18}$)|(^\d{17}(\d|X|x)$)/,
} as const
