import {dateFormat, getTimeValue} from '@tamo/core/dates'

export type DatePresetOption = {
  value: string
  label: string
  /** The field's value, as of the moment of the call. */
  getValue: () => unknown
}

export const DateTypeEnum = {
  ALL: 'all',
  TODAY: 'today',
  YESTERDAY: 'yesterday',
  LAST_7_DAYS: 'last7Days',
  THIS_WEEK: 'thisWeek',
  LAST_WEEK: 'lastWeek',
  THIS_MONTH: 'thisMonth',
  LAST_MONTH: 'lastMonth',
  THIS_YEAR: 'thisYear',
  CUSTOM: 'custom',
} as const

const range = (value: string, label: string) => ({value, label, getValue: () => getTimeValue(label)})

const presets: DatePresetOption[] = [
  // No range at all: `getTimeValue` would answer with today's.
  {value: DateTypeEnum.ALL, label: '全部', getValue: () => undefined},
  range(DateTypeEnum.TODAY, '今天'),
  range(DateTypeEnum.YESTERDAY, '昨天'),
  range(DateTypeEnum.LAST_7_DAYS, '近七天'),
  range(DateTypeEnum.THIS_WEEK, '本周'),
  range(DateTypeEnum.LAST_WEEK, '上周'),
  range(DateTypeEnum.THIS_MONTH, '本月'),
  range(DateTypeEnum.LAST_MONTH, '上月'),
  range(DateTypeEnum.THIS_YEAR, '今年'),
]

export const DATE_TYPE_KEYS = presets.map(({value}) => value)

export const DEFAULT_DATE_CONFIG: Record<string, DatePresetOption | undefined> = Object.fromEntries(
  presets.map(preset => [preset.value, preset]),
)

export const getDateRangeMap: Record<string, DatePresetOption['getValue'] | undefined> = Object.fromEntries(
  presets.map(({value, getValue}) => [value, getValue]),
)

/** An end of a custom range, in the form of the presets. */
export const formatDate = (date: Date, isStart = true) => `${dateFormat(date)} ${isStart ? '00:00:00' : '23:59:59'}`
