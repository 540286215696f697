import {useRef} from 'react'
import {MonthWheels, type MonthWheelsHandle} from './MonthWheels'
import {PeriodSheet, type PeriodSheetProps} from './PeriodSheet'

type YearMonthPickerProps = PeriodSheetProps<string> & {
  /** Whether the present year offers the months that are still to come. */
  hasFutureMonth?: boolean
}

/** A sheet that gives a month as "YYYY-MM". */
export function YearMonthPicker({dateStr, hasFutureMonth, ...sheet}: YearMonthPickerProps) {
  const wheels = useRef<MonthWheelsHandle>(null)
  return (
    <PeriodSheet {...sheet} shown={() => wheels.current?.shownMonth()}>
      <MonthWheels ref={wheels} dateStr={dateStr} hasFutureMonth={hasFutureMonth} width="35%" />
    </PeriodSheet>
  )
}
YearMonthPicker.displayName = 'YearMonthPicker'
