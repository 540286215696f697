import {type DateRangeValue, getTimeValue} from '@tamo/core/dates'

export type FilterOption<Value = string | number> = {label: string; value: Value; active: boolean}

/** The first option is "no restriction", which is chosen at first. */
export const options = (...entries: [label: string, value: string | number][]): FilterOption[] =>
  [['不限', ''] as const, ...entries].map(([label, value], index) => ({label, value, active: index === 0}))

export const managementTypes = () => options(['直营', 0], ['加盟', 1])

export const active = <Value>(list: readonly FilterOption<Value>[]) =>
  list.filter(option => option.active).map(option => option.value)

export type PeriodOption = FilterOption<string | number | DateRangeValue>

const periods = ['本周', '本月', '上月', '近两月']
const ranges = new Map<string, DateRangeValue>()

/** The same pair as long as its days are the same, so that nobody who reads it takes it for a change. */
function rangeNow(label: string) {
  const range = getTimeValue(label)
  const held = ranges.get(label)
  if (held?.join() === range.join()) return held
  ranges.set(label, range)
  return range
}

/** A period has the days of the moment at which it is read; a copy of one has those of its copying until it comes here. */
export const upToDate = (option: PeriodOption): PeriodOption =>
  periods.includes(option.label) && Array.isArray(option.value)
    ? {
        ...option,
        get value() {
          return rangeNow(option.label)
        },
      }
    : option

export const openingPeriods = () => [
  ...options(),
  ...periods.map(label => upToDate({label, value: getTimeValue(label), active: false})),
]
