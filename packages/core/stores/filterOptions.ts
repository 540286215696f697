import {type DateRangeValue, isRangeOf, rangeNow} from '@tamo/core/dates'
import type {GivenList} from '@tamo/theme/entries'
import {recordsIn} from '../utilities/fromOutside'

export type FilterOption<Value = string | number> = {label: string; value: Value; active: boolean}

/** The same from a service or an application. */
export type GivenOption<Value = string | number> = {label: string; value: Value | null; active: boolean | null}

export const optionsIn = <Value>(list: GivenList<GivenOption<Value>>) => recordsIn(list) as FilterOption<Value>[]

/** The first option is "no restriction", which is chosen at first. */
export const options = (...entries: [label: string, value: string | number][]): FilterOption[] =>
  [['不限', ''] as const, ...entries].map(([label, value], index) => ({label, value, active: index === 0}))

export const managementTypes = () => options(['直营', 0], ['加盟', 1])

export const active = <Value>(list: readonly FilterOption<Value>[]) =>
  list.filter(option => option.active).map(option => option.value)

export type PeriodOption = FilterOption<string | number | DateRangeValue>

const periods = ['本周', '本月', '上月', '近两月']

const living = (option: Omit<PeriodOption, 'value'>): PeriodOption => ({
  ...option,
  get value() {
    return rangeNow(option.label)
  },
})

/** A period has the days of the moment at which it is read; a copy of one has those of its copying until it comes here. */
export const upToDate = (option: PeriodOption) => (isRangeOf(option.label, option.value) ? living(option) : option)

export const openingPeriods = () => [...options(), ...periods.map(label => living({label, active: false}))]
