export {dayjs} from './dayjs'
export {type DeliveryTerms, expectedDelivery} from './delivery'
export {changeDateType, type DateRangeValue, getTimeValue, type PeriodRange} from './ranges'
export {dateFormat, dateManipulation, formatDate, formatDateRange, formatterTime, monthList} from './texts'
