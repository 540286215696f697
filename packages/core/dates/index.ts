export {dayjs} from './dayjs'
export {type DayLimits, dateWheels, dayOfWheels, dayWithin} from './dayWheels'
export {type DeliveryTerms, expectedDelivery} from './delivery'
export {type DateRangeValue, getTimeValue, isRangeOf, type PeriodRange, rangeNow} from './ranges'
export {dateFormat, dateManipulation, monthList} from './texts'
export {MINUTE_FORMAT, type MomentLimits, minuteWithin, timeWheels} from './timeWheels'

// Only for remote applications.

export {changeDateType} from './ranges'
export {formatDate, formatDateRange, formatterTime} from './texts'
