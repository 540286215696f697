/**
 * Tables of names that callers pass on as plain strings instead of typing them by hand. Since each
 * is declared "as const", its values keep their literal types, and a union of the allowed names
 * can be drawn from it. Mostly key and value are the same word, but modalTopImage maps short keys
 * to longer names, such as tip to "modalTip", so the key can't stand in for the value. Some
 * strings occur in several tables: "orange" is both a colour and a gradient, and "add" both a page
 * and an icon, so a string alone doesn't tell its table.
 */
export const pageStackEnum = {index: 'index', add: 'add', detail: 'detail', shopping: 'shopping'} as const

/** What a numeric input accepts. */
export const inputNumberRuleEnum = {
  positiveInteger: 'positiveInteger',
  positiveNumberWithDecimal2: 'positiveNumberWithDecimal2',
  positiveNumberWithDecimal3: 'positiveNumberWithDecimal3',
  positiveNumberWithDecimal4: 'positiveNumberWithDecimal4',
} as const

/** Names in the colour table of the theme. */
export const themeColorEnum = {
  font333: 'font333',
  font999: 'font999',
  danger: 'danger',
  orange: 'orange',
  primary: 'primary',
  warning: 'warning',
  success: 'success',
  secondary: 'secondary',
} as const

/** Names in the gradient table of the theme. */
export const gradientsEnum = {
  orange: 'orange',
  blue: 'blue',
  green: 'green',
  purple: 'purple',
  greenToBlue: 'greenToBlue',
} as const

/** Header pictures of bottom sheets. */
export const modalTopImage = {
  tip: 'modalTip',
  unit: 'modalUnit',
  calendar: 'modalCalendar',
  batch: 'modalBatch',
} as const

/** Names in the icon registry. */
export const iconEnum = {
  tradeRefund: 'tradeRefund',
  tradeAbnormal: 'tradeAbnormal',
  tradeCollection: 'tradeCollection',
  goodsNone: 'goodsNone',
  goodsOut: 'goodsOut',
  goodsNormal: 'goodsNormal',
  subscriptChecked: 'subscriptChecked',
  store: 'store',
  flag: 'flag',
  version: 'version',
  cleanCache: 'cleanCache',
  feedback: 'feedback',
  log: 'log',
  scan: 'scan',
  set: 'set',
  arrowRight: 'arrowRight',
  add: 'add',
  remove: 'remove',
  checked: 'checked',
  pencil: 'pencil',
  lineUp: 'lineUp',
  lineDown: 'lineDown',
  shoppingCartLight: 'shoppingCartLight',
  doorOut: 'doorOut',
  bell: 'bell',
  arrowBack: 'arrowBack',
  search: 'search',
  account: 'account',
  password: 'password',
  code: 'code',
  show: 'show',
  hide: 'hide',
  license: 'license',
} as const
