export {
  isInRangeNumber,
  isIntPositive,
  isPositive,
  isRightNumber,
  isSameTypeNum,
  isVolume,
  type NumberKind,
} from './checks'
export {type Rounding, roundTo} from './rounding'
export {RANGE, REGEX, ZERO} from './rules'
export {type Operand, safeMath} from './safeMath'
export {
  groupThousands,
  handlePrice,
  handlePriceSplit,
  toFixed,
  toFixedMoney,
  toFixedPrice,
  toFixedQuantity,
} from './texts'
