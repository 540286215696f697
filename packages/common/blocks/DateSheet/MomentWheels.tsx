import {cs} from '@tamo/common/styles'
import {dateFormat, dayjs, type MomentLimits, minuteWithin, timeWheels} from '@tamo/core/dates'
import type {WheelHandle} from '@tamo/theme/wheel'
import {type Ref, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {ProWheel} from '../../components/ProWheel'
import {DateWheels, type DateWheelsHandle} from '../DateWheels'

/** `shown` holds also while a wheel still turns and has not reported yet. */
export type MomentWheelsHandle = {shown: () => string}

export type MomentWheelsProps = MomentLimits & {
  /** Where they open; without a date, at the present. */
  start?: string | number | Date
  /** Adds hour and minute, to the wheels and to what they tell: "YYYY-MM-DD HH:mm" in the place of "YYYY-MM-DD". */
  withTime?: boolean
  onTurn?: (moment: string) => void
}

/** Fills what a sheet has left, and keeps its band in the middle of that however little it is. */
export function MomentWheels({
  ref,
  start,
  withTime,
  onTurn,
  ...limits
}: MomentWheelsProps & {ref?: Ref<MomentWheelsHandle>}) {
  const [moment, setMoment] = useState(() => minuteWithin(start, limits))
  const days = useRef<DateWheelsHandle>(null)
  const handles = useRef<(WheelHandle | null)[]>([]).current
  const clock = timeWheels(moment, limits)

  const momentOf = (day: string, [hour, minute]: number[]) =>
    minuteWithin(+dayjs(day).hour(hour).minute(minute), limits)
  const told = (minute: string) => (withTime ? minute : dateFormat(minute))

  // Two wheels can come to rest before the first has been drawn.
  const rested = {day: dateFormat(moment), time: clock.map(({value}) => value)}
  function report() {
    const next = momentOf(rested.day, rested.time)
    setMoment(next)
    onTurn?.(told(next))
  }

  useImperativeHandle(ref, () => ({
    shown() {
      const time = clock.map(({options, value}, wheel) => options[handles[wheel]?.shownIndex() ?? -1]?.value ?? value)
      return told(momentOf(days.current?.shownDay() ?? rested.day, time))
    },
  }))

  // A sheet is a share of the window: on a short phone five rows don't fit.
  const look = {visibleRows: useWindowDimensions().height < 750 ? 3 : 5, rowStyle: styles.row}
  return (
    <View style={styles.room}>
      <View style={cs.row}>
        <DateWheels
          ref={days}
          style={styles.days}
          {...look}
          value={rested.day}
          earliest={dateFormat(limits.minimumDate ?? '')}
          latest={dateFormat(limits.maximumDate ?? '')}
          onChange={day => {
            rested.day = day
            report()
          }}
        />
        {(withTime ? clock : []).map((rows, wheel) => (
          <ProWheel
            {...rows}
            key={wheel}
            ref={handle => {
              handles[wheel] = handle
            }}
            style={styles.time}
            {...look}
            onChange={value => {
              rested.time[wheel] = Number(value)
              report()
            }}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  room: {flex: 1, justifyContent: 'center', overflow: 'hidden'},
  days: {flex: 4},
  time: {flex: 1},
  // Five wheels leave no room for an inset.
  row: {paddingHorizontal: 0},
})
