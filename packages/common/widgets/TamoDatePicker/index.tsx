/*
 * Lets a person set a start and an end day on two sets of wheels. The range from the route goes
 * into the shared store on opening; "确定" reads both wheels through their refs, checks the order
 * and the caller's rule, stores the new range and goes back.
 */
import {DateWheels, type DateWheelsHandle} from '@tamo/common/blocks/DateWheels'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {ProButton} from '@tamo/common/components/ProButton'
import {ShadowFooter} from '@tamo/common/components/ShadowFooter'
import {cs} from '@tamo/common/styles'
import {dateFormat, dayWithin} from '@tamo/core/dates'
import {useProRoute} from '@tamo/core/hooks'
import {useDateRangeStore} from '@tamo/core/stores'
import {showToast} from '@tamo/theme/floating'
import {Gradient} from '@tamo/theme/gradient'
import {type Ref, useEffect, useRef, useState} from 'react'
import {ScrollView, StyleSheet, Text} from 'react-native'

export type DateRangeParams = {
  /** Start and end, "YYYY-MM-DD". */
  dateArr: string[]
  /** May refuse a range; telling why is up to it. */
  rule?: (dateArr: string[]) => unknown
}

/** The screen for a range of days. Its caller finds the answer in `useDateRangeStore`. */
export function TamoDatePicker() {
  const {navigation, route} = useProRoute<DateRangeParams>()
  const {dateArr, rule} = route.params ?? {}
  const setDateArr = useDateRangeStore(state => state.setDateArr)
  const startWheels = useRef<DateWheelsHandle>(null)
  const endWheels = useRef<DateWheelsHandle>(null)

  // Without a new choice the caller thus finds its own range in the store, not one left there
  // earlier. With no `dateArr` the store is left as it is.
  useEffect(() => {
    if (dateArr) setDateArr(dateArr)
  }, [dateArr, setDateArr])

  const confirm = () => {
    // A second tap, while the screen slides away, would close its caller too.
    if (!navigation.isFocused() || !startWheels.current || !endWheels.current) return
    const range = [startWheels.current.shownDay(), endWheels.current.shownDay()]
    // Days written as "YYYY-MM-DD" sort as text in the order of time: "2024-05-02" > "2024-05-01"
    // is refused, and equal days pass.
    if (range[0] > range[1]) return showToast('开始时间不能晚于结束时间')
    // The rule gets a copy, so nothing it does to the array reaches the range stored below. Any
    // falsy result keeps the screen open.
    if (rule && !rule([...range])) return
    setDateArr(range)
    navigation.goBack()
  }

  // The key is the text of the range. `Day` takes `given` only when it mounts, so another range
  // has to mount both anew, while a new array with the same days leaves the wheels as they were
  // turned.
  return (
    <PageWrapper title="选择日期">
      <ScrollView key={String(dateArr)} contentContainerStyle={cs.pb12}>
        <Day ref={startWheels} label="开始时间" given={dateArr?.[0]} />
        <Day ref={endWheels} label="结束时间" given={dateArr?.[1]} />
      </ScrollView>
      <ShadowFooter>
        <ProButton title="确定" containerStyle={cs.mv0} onPress={confirm} />
      </ShadowFooter>
    </PageWrapper>
  )
}
TamoDatePicker.displayName = 'TamoDatePicker'

function Day({ref, label, given}: {ref: Ref<DateWheelsHandle>; label: string; given?: string}) {
  // Today is the upper bound for the first day as well as for the wheels: a given "2999-01-01"
  // starts at today.
  const latest = dateFormat()
  // "This month" ends after today, where no wheel can follow.
  const [day, setDay] = useState(dayWithin(given, {latest}))
  return (
    <>
      <Gradient colors={['#209CFF', '#68E0CF']} end={{x: 1, y: 0}} style={styles.labelRow}>
        <Text style={[styles.text, cs.fz16]}>{label}</Text>
        <Text style={[styles.text, cs.fz18]}>{day}</Text>
      </Gradient>
      <DateWheels
        ref={ref}
        value={day}
        latest={latest}
        onChange={setDay}
        style={styles.wheels}
        textStyle={styles.row}
      />
    </>
  )
}

const styles = StyleSheet.create({
  labelRow: {
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    margin: 10,
    paddingVertical: 4,
    paddingHorizontal: 20,
    borderRadius: 50,
  },
  text: {color: '#fff', fontWeight: '500'},
  wheels: {marginHorizontal: 20, borderRadius: 8, backgroundColor: '#D3E1F3', opacity: 0.4},
  row: {color: '#000'},
})
