import {type DateRangeValue, dateFormat} from '@tamo/core/dates'
import {swallowSecondTap} from '@tamo/theme/floating'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {type ComponentProps, type ReactNode, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {TamoButton} from '../button'
import {TamoPopup} from '../popup'
import {TamoText} from '../text'
import {DAY_FORMAT, readDate} from './calendar'
import {getValue, type PeriodType, rangeOf} from './periods'
import {type DateChoice, type DateViewHandle, TamoDatePickerView} from './TamoDatePickerView'

type TamoDatePickerProps = Omit<ComponentProps<typeof TamoPopup>, 'children'> & {
  title?: ReactNode
  /** Counts when the picker is created; edits outlast its closing. */
  value?: readonly string[] | null
  type?: PeriodType
  format?: string
  /** With "确定". A start after the end is told as it is. */
  onChange?: (range: DateRangeValue) => void
}

type End = 0 | 1

/** A start and an end, set one after the other on the same wheels. */
export function TamoDatePicker({
  title = '选择日期',
  value,
  type = 'day',
  format = DAY_FORMAT,
  onClose,
  onChange,
  ...popup
}: TamoDatePickerProps) {
  const seed = (end: End) => (value && readDate(value[end], format) ? value[end] : dateFormat())
  const [held, setHeld] = useState<DateRangeValue>(() => [seed(0), seed(1)])
  const [active, setActive] = useState<End>(0)
  const view = useRef<DateViewHandle>(null)

  /** Also an end that hasn't been turned stands for the whole period that its wheels show. */
  const dateAt = (pair: DateRangeValue, end: End) =>
    type === 'day' ? pair[end] : rangeOf(type, getValue(type, [pair[end]], format), format)[end]

  function withChoice(pair: DateRangeValue, choice?: DateChoice): DateRangeValue {
    if (!choice) return pair
    const date = typeof choice === 'string' ? choice : choice[active]
    return active ? [pair[0], date] : [date, pair[1]]
  }

  function confirm() {
    const pair = withChoice(held, view.current?.settle())
    swallowSecondTap()
    onClose?.()
    onChange?.([dateAt(pair, 0), dateAt(pair, 1)])
  }

  const endButton = (end: End) => (
    <TamoButton
      accessibilityRole="tab"
      aria-selected={end === active}
      square
      type={end === active ? 'primary' : 'default'}
      style={styles.end}
      textStyle={styles.endText}
      onPress={() => {
        view.current?.settle()
        setActive(end)
      }}
    >
      {readDate(dateAt(held, end), format)?.format('YYYY年MM月DD日')}
    </TamoButton>
  )

  return (
    <TamoPopup role="dialog" onClose={onClose} {...popup} style={[styles.sheet, popup.style]}>
      <TamoPopup.Header title={title} onClose={onClose} />
      <View style={styles.body}>
        <View role="tablist" style={styles.ends}>
          {endButton(0)}
          <TamoText>至</TamoText>
          {endButton(1)}
        </View>
        <View style={styles.wheels}>
          <TamoDatePickerView
            key={active}
            ref={view}
            type={type}
            format={format}
            value={[held[active]]}
            onChange={choice => setHeld(pair => withChoice(pair, choice))}
          />
        </View>
      </View>
      <View style={styles.footer}>
        <TamoButton square type="primary" onPress={confirm}>
          确定
        </TamoButton>
      </View>
    </TamoPopup>
  )
}

const styles = StyleSheet.create({
  // A low window that left room for its backdrop would have none for the wheels.
  sheet: {maxHeight: '100%'},
  body: {flexShrink: 1, gap: TOKEN.space_3, paddingHorizontal: TOKEN.space_4, paddingBottom: TOKEN.space_3},
  ends: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_2},
  end: {flex: 1, height: normalize(36), paddingHorizontal: normalize(2), borderWidth: 0},
  endText: {fontSize: normalize(14), fontWeight: 'normal'},
  // They lose as much above the chosen row as below it.
  wheels: {flexShrink: 1, justifyContent: 'center', overflow: 'hidden'},
  footer: {
    paddingVertical: TOKEN.space_3,
    paddingHorizontal: TOKEN.space_4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#E5E6EB',
  },
})
