export {isInRangeNumber, isRightNumber, isSameTypeNum} from './checks'
export {formatInteger, formatMoney, formatQuantity, formatUnitPrice, formatZero} from './formats'
export {type Rounding, roundTo} from './rounding'
export {RANGE, REGEX, ZERO} from './rules'
export {safeMath} from './safeMath'
export {formatWithCommas, groupThousands, toFixed, toFixedMoney, toFixedPrice, toFixedQuantity} from './texts'

// Only for remote applications.

export {isIntPositive, isPositive, isVolume} from './checks'
export {handlePrice, handlePriceSplit} from './texts'
