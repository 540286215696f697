/*
 * A form field for a range of days, chosen from preset tags or as two days on wheels in a bottom
 * panel. The form around it holds the value, whose key tells a preset from a custom range.
 * Choosing a preset writes its range as of now; pressing an end writes the custom range and opens
 * the panel, and each turn of the wheels then replaces that end. The last custom range is also
 * kept in local state, to be there again after a preset.
 */
import {cs} from '@tamo/common/styles'
import {dayWithin, isRangeOf, rangeNow} from '@tamo/core/dates'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Fragment, type ReactNode, useEffect, useRef, useState} from 'react'
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native'
import {MomentWheels, type MomentWheelsHandle} from '../../blocks/DateSheet/MomentWheels'
import {FilterFrame, TagRow} from '../../blocks/FilterSection'
import {useBoundField} from '../../blocks/useBoundField'
import {BottomUp} from '../BottomUp'
import {Tag} from '../Tag'

/** The label names the range, such as "本月". `comp` stands in the place of its tag. */
type Preset = {label?: string; key?: string | number; active?: boolean; comp?: ReactNode}

/** A preset's range carries times, a custom one doesn't. */
type DateRangeFilterValue = Omit<Preset, 'comp'> & {value?: string[]}

type FilterDateProps = {
  /** The field of the form around it. */
  name: string
  data?: GivenList<Preset>
  title?: string
  buttonSize?: string
  btnRadius?: StyleProp<ViewStyle>
}

/**
 * The keys double as the field's `key` for a custom range, the texts as placeholders and as the
 * panel's caption.
 */
const ends = {startTime: '起始时间', endTime: '结束时间'}

type End = keyof typeof ends

/** A range of days: one of the presets, or two days from the wheels. */
export function FilterDate({name, data, title = '时间范围', buttonSize, btnRadius}: FilterDateProps) {
  const {field} = useBoundField(name)
  const held: DateRangeFilterValue = field.value || {}
  const write = (value: DateRangeFilterValue) => field.onChange(value)
  // The key holds the end that was picked last, but either one means that the whole value is
  // custom.
  const isCustom = held.key === 'startTime' || held.key === 'endTime'

  // Its panel may open on the morning after.
  useEffect(() => {
    const {label, value} = held
    // A preset held since an earlier day gets its present range. The arrays are compared as text,
    // because two arrays are never equal by `!==`, and an unchanged range isn't written again.
    if (isRangeOf(label, value) && String(value) !== String(rangeNow(label))) write({...held, value: rangeNow(label)})
  }, [])

  // The last custom range comes back after a preset.
  const [kept, keep] = useState<string[]>([])
  const days = [0, 1].map(end => dayWithin((isCustom ? held.value : kept)?.[end]))
  // Setting state while rendering makes React render again at once. The comparison ends that: in
  // the next pass `kept` equals `days`.
  if (isCustom && String(days) !== String(kept)) keep(days)
  const [start, end] = days

  const [picking, setPicking] = useState<End>()
  const wheels = useRef<MomentWheelsHandle>(null)
  // Only the picked end changes; the other is written back as it stands.
  const turnTo = (day: string) => write({key: picking, value: picking === 'startTime' ? [day, end] : [start, day]})
  function close() {
    // A wheel may still be turning.
    if (wheels.current) turnTo(wheels.current.shown())
    setPicking(undefined)
  }

  const endTag = (key: End, day: string) => (
    <Tag
      active={held.key === key}
      containerStyle={[cs.f1, btnRadius]}
      onPress={() => {
        // This makes the range custom before a wheel has turned, so both tags show days at once
        // and the preset is no longer active.
        write({key, value: days})
        setPicking(key)
      }}
    >
      <Text style={[cs.fz13, isCustom ? cs.black : cs.second]}>{isCustom ? day : ends[key]}</Text>
    </Tag>
  )

  // Each end limits the other on the wheels: the start has the end as its maximum, the end has the
  // start as its minimum. The wheels are mounted only while an end is being picked.
  return (
    <FilterFrame title={title}>
      <TagRow style={styles.presets}>
        {entriesIn(data).map(({label, key, active, comp}, place) => (
          <Fragment key={place}>
            {comp || (
              <Tag
                active={key !== undefined && held.key === key}
                buttonSize={buttonSize}
                containerStyle={btnRadius}
                onPress={() => write({label, key, value: rangeNow(label), active})}
              >
                {label}
              </Tag>
            )}
          </Fragment>
        ))}
      </TagRow>
      <View style={styles.custom}>
        {endTag('startTime', start)}
        <View style={styles.dash} />
        {endTag('endTime', end)}
      </View>
      <BottomUp isVisible={Boolean(picking)} percent={0.4} onBackdropPress={close}>
        {picking ? (
          <>
            <Text style={[cs.fz14, cs.fw500, cs.black, styles.caption]}>{ends[picking]}</Text>
            <MomentWheels
              ref={wheels}
              onTurn={turnTo}
              {...(picking === 'startTime' ? {start, maximumDate: end} : {start: end, minimumDate: start})}
            />
          </>
        ) : null}
      </BottomUp>
    </FilterFrame>
  )
}

/**
 * Square, so it spaces a row and a column alike.
 */
export const Gap = ({size}: {size: number}) => <View style={{width: size, height: size}} />

const styles = StyleSheet.create({
  presets: {justifyContent: 'space-between'},
  custom: {marginTop: 5, flexDirection: 'row', alignItems: 'center'},
  dash: {width: 10, height: 1, marginTop: 5, marginHorizontal: 10, backgroundColor: colors.textGrey},
  caption: {textAlign: 'center'},
})
