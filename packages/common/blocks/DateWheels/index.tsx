import {cs} from '@tamo/common/styles'
import {type DayLimits, dateWheels, dayOfWheels} from '@tamo/core/dates'
import type {WheelHandle} from '@tamo/theme/wheel'
import {type Ref, useImperativeHandle, useRef, useState} from 'react'
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native'
import {ProWheel} from '../../components/ProWheel'

/** `shownDay` holds also while a wheel still turns and has not reported yet. */
export type DateWheelsHandle = {shownDay: () => string}

type DateWheelsProps = DayLimits & {
  ref?: Ref<DateWheelsHandle>
  /** "YYYY-MM-DD" */
  value: string
  onChange: (day: string) => void
  /** Year and month alone; the day goes along as far as the month has it. */
  withoutDay?: boolean
  style?: StyleProp<ViewStyle>
  visibleRows?: number
  rowStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Year, month and day, side by side. */
export function DateWheels({
  ref,
  value,
  onChange,
  withoutDay,
  style,
  visibleRows,
  rowStyle,
  textStyle,
  ...limits
}: DateWheelsProps) {
  const [opened] = useState(value)
  const wheels = dateWheels(value, limits, opened)
  const handles = useRef<(WheelHandle | null)[]>([]).current
  const shownDay = () =>
    dayOfWheels(
      wheels.map(({options, value}, wheel) => options[handles[wheel]?.shownIndex() ?? -1]?.value ?? value),
      limits,
    )
  useImperativeHandle(ref, () => ({shownDay}))
  // Two wheels can come to rest before the owner has answered the first.
  const values = wheels.map(({value}) => value)
  const turn = (turned: number, to: number) => {
    values[turned] = to
    onChange(dayOfWheels(values, limits))
  }

  return (
    <View style={[cs.row, style]}>
      {wheels.slice(0, withoutDay ? 2 : 3).map((rows, wheel) => (
        <ProWheel
          {...rows}
          key={wheel}
          ref={handle => {
            handles[wheel] = handle
          }}
          style={cs.f1}
          visibleRows={visibleRows}
          rowStyle={rowStyle}
          textStyle={textStyle}
          onChange={turned => turn(wheel, Number(turned))}
        />
      ))}
    </View>
  )
}
