export {isInRangeNumber, isIntPositive, isPositive, isRightNumber, isSameTypeNum, isVolume} from './checks'
export {formatInteger, formatMoney, formatQuantity, formatUnitPrice, formatZero} from './formats'
export {type Rounding, roundTo} from './rounding'
export {RANGE, REGEX, ZERO} from './rules'
export {safeMath} from './safeMath'
export {
  formatWithCommas,
  groupThousands,
  handlePrice,
  handlePriceSplit,
  toFixed,
  toFixedMoney,
  toFixedPrice,
  toFixedQuantity,
} from './texts'
