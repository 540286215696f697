/*
 * Shows a chip, or the caller's children, that opens a popup with date wheels for the start and
 * end of a range. `given` is the range as the caller holds it and feeds the chip, while `working`
 * is a draft that reaches the caller only through `confirm`. `picking` tells which end the wheels
 * are on, and each day they report passes through `pick`, where `withDay` returns both ends anew.
 * Days are kept as text and become Date objects on the way out.
 */
import {dateFormat, dayjs, dayWithin} from '@tamo/core/dates'
import {useFollow, useHeld} from '@tamo/tamo/held'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {TamoPopup} from '@tamo/tamo/popup'
import {coverStringAndNodeToNode} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {Col} from '@tamo/theme/grid'
import {memo, type ReactNode, useRef, useState} from 'react'
import {Pressable, type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle} from 'react-native'
import {DateWheels, type DateWheelsHandle} from '../../blocks/DateWheels'
import {SheetHeader} from '../../blocks/SheetHeader'
import {Card} from './Card'
import {type DayRange, type End, wholeMonths, withDay} from './dayRange'

export type DateRangePickerButtonProps = {
  /** Start and end; one text stands for both. */
  value?: (Date | null)[] | string | null
  onChange?: (range: Date[]) => void
  popupTitle?: string
  /** Of the chip while there is no range. */
  buttonText?: string
  format?: string
  /**
   * Without it the wheels reach back 20 years from today.
   */
  minDate?: Date | null
  maxDate?: Date | null
  /** The longest range, in months. */
  monthRange?: number
  /** Wheels from the year to the day, or to the month. */
  mode?: 'Y-D' | 'Y-M'
  /** Shows the tabs of start and end. */
  showAlert?: boolean
  /** Without it only the start is picked. */
  multiple?: boolean
  /** In the place of the chip. */
  children?: ReactNode
  cusromRenderStyle?: StyleProp<ViewStyle>
  /** Columns of the chip without and with a range. */
  colSpans?: [number, number]
}

/**
 * Typed as End, so that mapping over it hands on 0 or 1 and not just a number.
 */
const ends: End[] = [0, 1]

export const DateRangePickerButton = memo(function DateRangePickerButton({
  value,
  onChange,
  popupTitle = '自定义',
  buttonText = '自定义',
  format = 'YYYY-MM-DD',
  minDate,
  maxDate,
  monthRange,
  mode = 'Y-D',
  showAlert = true,
  multiple = true,
  children,
  cusromRenderStyle,
  colSpans = [8, 16],
}: DateRangePickerButtonProps) {
  // No value gives an empty list, which leaves the chip unselected; an empty date in a list
  // becomes an empty text.
  const given = (typeof value === 'string' ? [value, value] : (value ?? [])).map(date => (date ? dateFormat(date) : ''))
  const [open, setOpen] = useState(false)
  const [picking, setPicking] = useState<End>(0)
  const [working, setWorking] = useHeld(given)
  // `given` is a new array at each draw, so its text is what can be compared. When that changes,
  // the draft starts again from the caller's range.
  useFollow(String(given), () => setWorking(given))
  const wheels = useRef<DateWheelsHandle>(null)

  const limits = {earliest: dateFormat(minDate ?? dayjs().subtract(20, 'year').toDate()), latest: dateFormat(maxDate)}
  const today = dayWithin(undefined, limits)
  // Only an absent end falls back to today. An empty text passes `??` and stays empty, and then
  // the header gets no `onConfirm` until that end has a day.
  const days: DayRange = [working[0] ?? today, working[1] ?? today]
  // In month mode a draft of 2024-05-15 for both ends becomes 2024-05-01 to 2024-05-31.
  const range = mode === 'Y-M' ? wholeMonths(days) : days
  const pick = (day: string) => {
    // The new range is returned as well as stored, because `range` here still holds the old one
    // when `confirm` needs the result.
    const picked = withDay(range, picking, day, monthRange, mode === 'Y-M')
    setWorking(picked)
    return picked
  }
  // A wheel may still be turning.
  const takeShownDay = () => pick(wheels.current?.shownDay() ?? range[picking])
  const confirm = () => {
    onChange?.(takeShownDay().map(day => dayjs(day).toDate()))
    setOpen(false)
  }
  // The day must be taken before the end changes: `picking` is the key of the wheels, so they are
  // mounted anew and a turn not yet reported would be lost.
  const turnTo = (end: End) => {
    takeShownDay()
    setPicking(end)
  }

  const texts = given.map(day => dateFormat(day, format))
  const isSet = Boolean(texts[0] && texts[1])
  // In month mode the chip shows the start alone, and so keeps the narrower span.
  const showsBoth = isSet && mode !== 'Y-M'
  const bothEnds = (
    <Text>
      {texts.join(' — ')} <TamoIconfont name="zhankai" size={12} color="#9A9CA4" />
    </Text>
  )
  // Each end limits the wheels of the other: while the start is picked the end is the latest day,
  // and while the end is picked the start is the earliest.
  return (
    <Col span={children ? undefined : colSpans[showsBoth ? 1 : 0]}>
      {children ? (
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.row, cusromRenderStyle]}
          onPress={() => setOpen(true)}
        >
          {coverStringAndNodeToNode(children)}
        </TouchableOpacity>
      ) : (
        <Card
          label={showsBoth ? bothEnds : isSet ? texts[0] : buttonText}
          selected={given.length > 0}
          onPress={() => setOpen(true)}
        />
      )}
      <TamoPopup role="dialog" visible={open} onClose={() => setOpen(false)}>
        <View style={styles.sheet}>
          <SheetHeader
            title={popupTitle}
            onCancel={() => setOpen(false)}
            onConfirm={range.every(Boolean) ? confirm : undefined}
            confirmUnseen={false}
          />
          {multiple && monthRange ? <Text style={styles.tip}>最长可查找时间跨度{monthRange}个月的数据</Text> : null}
          {multiple && showAlert ? (
            <EndTabs texts={range.map(day => dateFormat(day, format))} picking={picking} onPress={turnTo} />
          ) : null}
          <DateWheels
            key={picking}
            ref={wheels}
            value={range[picking]}
            onChange={pick}
            withoutDay={mode === 'Y-M'}
            earliest={(picking === 1 && range[0]) || limits.earliest}
            latest={(picking === 0 && range[1]) || limits.latest}
          />
        </View>
      </TamoPopup>
    </Col>
  )
})

function EndTabs({texts, picking, onPress}: {texts: string[]; picking: End; onPress: (end: End) => void}) {
  // Drawn in one pass and then taken apart, so that the word between them can be placed by hand.
  const [start, end] = ends.map(end => (
    <Pressable
      key={end}
      role="tab"
      aria-selected={end === picking}
      style={[styles.tab, end === picking && styles.picking]}
      onPress={() => onPress(end)}
    >
      <Text style={[styles.text, end === picking && styles.pickingText]}>{texts[end] || '请选择'}</Text>
    </Pressable>
  ))
  return (
    <View role="tablist" style={[styles.row, styles.tabs]}>
      {start}
      <Text style={styles.text}>至</Text>
      {end}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  sheet: {padding: 16},
  tip: {marginBottom: 12, fontSize: 12, color: colors.orange, textAlign: 'center'},
  tabs: {gap: 12, marginBottom: 8},
  tab: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.btnGrey,
  },
  picking: {backgroundColor: colors.primary},
  text: {fontSize: 14, color: colors.black},
  pickingText: {color: colors.white},
})
