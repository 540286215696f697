/*
 * Shows a wheel of years beside a wheel of months and tells the month on them when asked through
 * its ref. The year in state decides how many months are offered, while `shownMonth` reads the
 * wheels themselves, which may be ahead of that state.
 */
import {cs} from '@tamo/common/styles'
import {dayjs, monthList} from '@tamo/core/dates'
import {formatZero} from '@tamo/core/numbers'
import type {WheelHandle} from '@tamo/theme/wheel'
import {type Ref, useImperativeHandle, useRef, useState} from 'react'
import {type DimensionValue, View} from 'react-native'
import {WheelPicker} from '../WheelPicker'
import {yearList} from './years'

export type MonthWheelsHandle = {shownMonth: () => string}

type MonthWheelsProps = {
  ref: Ref<MonthWheelsHandle>
  dateStr?: string
  hasFutureMonth?: boolean
  /** Of each wheel. */
  width: DimensionValue
}

export function MonthWheels({ref, dateStr, hasFutureMonth = true, width}: MonthWheelsProps) {
  // Kept from the first render, because `year` is one of these very objects and `indexOf` would
  // not find it in a new list.
  const [years] = useState(yearList)
  const [startYear, startMonth] = (dateStr ?? '').split('-').map(Number)
  // A year that is not in the list gives way to the newest.
  const [year, setYear] = useState(years.find(({value}) => value === startYear) ?? years[0])
  const yearWheel = useRef<WheelHandle>(null)
  const monthWheel = useRef<WheelHandle>(null)
  // Without future months, May 2024 gives 5 for 2024 and 12 for 2023.
  const lastMonthOf = (year: number) => (hasFutureMonth || year < dayjs().year() ? 12 : dayjs().month() + 1)

  useImperativeHandle(ref, () => ({
    shownMonth() {
      const shownYear = years[yearWheel.current?.shownIndex() ?? 0].value
      // The months follow a year only once its wheel rests.
      const month = Math.min((monthWheel.current?.shownIndex() ?? 0) + 1, lastMonthOf(shownYear))
      return `${shownYear}-${formatZero(month)}`
    },
  }))

  return (
    <View style={[cs.row, cs.jc, cs.bgWhite]}>
      <WheelPicker
        ref={yearWheel}
        width={width}
        items={years}
        initialSelectedIndex={years.indexOf(year)}
        onChange={({item}) => setYear(item)}
      />
      <WheelPicker
        ref={monthWheel}
        width={width}
        items={monthList.slice(0, lastMonthOf(year.value))}
        initialSelectedIndex={startMonth - 1}
      />
    </View>
  )
}
