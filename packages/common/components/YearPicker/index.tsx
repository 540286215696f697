/*
 * Puts a single wheel of years into the shared sheet and hands over the year it shows as text. If
 * the wheel is not there, it gives undefined, and the sheet closes without a result.
 */
import {cs} from '@tamo/common/styles'
import type {WheelHandle} from '@tamo/theme/wheel'
import {useRef} from 'react'
import {View} from 'react-native'
import {WheelPicker} from '../WheelPicker'
import {PeriodSheet, type PeriodSheetProps} from '../YearMonthPicker/PeriodSheet'
import {yearList} from '../YearMonthPicker/years'

/**
 * Built once on loading, so the row a wheel reports and the row looked up here belong to the same
 * list.
 */
const years = yearList(49)

/** A sheet that gives a year as "YYYY". */
export function YearPicker({dateStr, ...sheet}: PeriodSheetProps<string>) {
  const wheel = useRef<WheelHandle>(null)
  return (
    <PeriodSheet {...sheet} shown={() => (wheel.current ? `${years[wheel.current.shownIndex()].value}` : undefined)}>
      <View style={cs.ac}>
        <WheelPicker
          ref={wheel}
          width="35%"
          items={years}
          initialSelectedIndex={years.findIndex(({value}) => value === Number.parseInt(dateStr, 10))}
        />
      </View>
    </PeriodSheet>
  )
}
YearPicker.displayName = 'YearPicker'
