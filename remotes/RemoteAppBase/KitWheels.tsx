/*
 * Tries the wheels and date pickers: month and year sheets, bare wheels, a date range with its
 * stepper, a picker with two dependent columns, and tags. The sheets stand beside the page and are
 * driven by one state in KitWheels, whereas each card below keeps its own. The exception is the
 * date range, which lives in useDateRangeStore and so outlasts this page.
 */
import {Picker, Tag, WheelPicker, YearMonthPicker, YearMonthPickerFee} from '@tamo/common'
import {PickerItem} from '@tamo/common/components/Picker'
import {YearPicker} from '@tamo/common/components/YearPicker'
import {TamoSelectDate, TamoSelectDateChange} from '@tamo/common/widgets'
import {dateFormat, dayjs} from '@tamo/core/dates'
import {useDateRangeStore} from '@tamo/core/stores'
import {TamoButton, TamoToast, TOKEN} from '@tamo/tamo'
import {type ComponentRef, useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

/**
 * The label doubles as the value, so callbacks hand back the very text that is shown.
 */
const rows = (labels: string[]) => labels.map(label => ({label, value: label}))

/**
 * A thousand rows, "1 号货架" to "1000 号货架", to see how a wheel copes with a long list.
 */
const shelves = rows(Array.from({length: 1000}, (_, place) => `${place + 1} 号货架`))
const reasons = rows(['商品破损', '包装被打开，并且外箱的封条与送货单上登记的编号不一致', '数量不符', '临近保质期'])
const dateTypes = ['制单日期', '审核日期', '付款日期', '费用所属日期', '开票日期', '到账日期'].map(label => ({
  label,
  key: label,
}))
/**
 * The lists differ in length, and 海外 has none, so the second column also has to cope with being
 * empty.
 */
const cities: Record<string, string[]> = {
  广东: ['广州', '深圳', '珠海', '佛山', '东莞'],
  浙江: ['杭州', '宁波', '温州'],
  新疆: ['乌鲁木齐', '克孜勒苏柯尔克孜自治州'],
  海外: [],
}

/**
 * The keys name the sheets and the labels go on the buttons. A new key gives a button at once, but
 * it opens nothing until a sheet below asks for it.
 */
const sheets = {month: '选择月份', past: '不含未来月份', fee: '带日期类型', year: '选择年份'}
type SheetName = keyof typeof sheets

export default function KitWheels({navigation}: RemoteScreenProps) {
  const [open, setOpen] = useState<SheetName>()
  // Shared by the three month sheets, so a month confirmed in one is where the next one starts.
  // dateType is set only by the fee sheet.
  const [month, setMonth] = useState('2022-03')
  const [dateType, setDateType] = useState<string>()
  const [year, setYear] = useState('2022')
  // Gives a sheet its show and setShow. setShow ignores what it is called with and always closes,
  // because opening is left to the buttons.
  const sheet = (name: SheetName) => ({show: open === name, setShow: () => setOpen(undefined)})

  return (
    <>
      <SamplePage title="滚轮与日期">
        <Sample name="YearMonthPicker、YearPicker" note={`月份：${month}；类型：${dateType ?? '未选'}；年份：${year}`}>
          {Object.entries(sheets).map(([name, label]) => (
            <TamoButton key={name} size="m" onPress={() => setOpen(name as SheetName)}>
              {label}
            </TamoButton>
          ))}
        </Sample>
        <Shelves />
        <Ranges navigation={navigation} />
        <Drums />
        <Tags />
      </SamplePage>
      <YearMonthPicker {...sheet('month')} dateStr={month} handleOk={setMonth} />
      <YearMonthPicker {...sheet('past')} dateStr={month} handleOk={setMonth} hasFutureMonth={false} />
      <YearPicker {...sheet('year')} dateStr={year} handleOk={setYear} />
      <YearMonthPickerFee
        {...sheet('fee')}
        dateStr={month}
        Tags={dateTypes}
        handleOk={({yearMonth, returnParameter}) => {
          // This sheet answers with both the month and the chosen entry of dateTypes, whose label
          // is kept.
          setMonth(yearMonth)
          setDateType(returnParameter.label)
        }}
      />
    </>
  )
}

function Shelves() {
  const wheel = useRef<ComponentRef<typeof WheelPicker>>(null)
  const reason = useRef<ComponentRef<typeof WheelPicker>>(null)
  const [reports, setReports] = useState<string[]>([])
  // Runs once after the first render, when the ref is filled, and turns the second wheel to
  // "数量不符", the entry at index 2. The first wheel gets there through initialSelectedIndex instead
  // and starts at "3 号货架".
  useEffect(() => reason.current?.scrollToIndex(2), [])
  // Each report is appended to the list as it then stands, so none is lost when several come
  // before a render. The note shows their count and the last one.
  return (
    <Sample name="WheelPicker" note={`停下 ${reports.length} 次：${reports.at(-1) ?? '还没有转动'}`} stacked>
      <View style={styles.wheels}>
        <WheelPicker
          ref={wheel}
          width="44%"
          items={shelves}
          initialSelectedIndex={2}
          onChange={({item}) => setReports(before => [...before, item.label])}
        />
        <WheelPicker ref={reason} width="34%" items={reasons} />
        <WheelPicker width="22%" items={[]} />
      </View>
      <TamoButton size="m" onPress={() => wheel.current?.scrollToIndex(0)}>
        回到第一个
      </TamoButton>
    </Sample>
  )
}

/**
 * diff counts whole years only. From 2023-01-01, an end on 2023-12-31 gives 0 and passes, while
 * 2024-01-01 gives 1 and is refused with a toast. The date picker page receives this function as
 * its rule.
 */
function withinAYear([start, end]: string[]) {
  const fits = dayjs(end).diff(start, 'year') < 1
  if (!fits) TamoToast.show('最多查询一年')
  return fits
}

function Ranges({navigation}: Pick<RemoteScreenProps, 'navigation'>) {
  const {dateArr, setDateArr} = useDateRangeStore()
  const move = (direction: 'pre' | 'add') => {
    // Both ends count, hence the 1 added. For 2024-03-01 to 2024-03-07 the difference is 6 and the
    // step 7, so 'pre' gives 2024-02-23 to 2024-02-29, which joins the old range without gap or
    // overlap.
    const days = (dayjs(dateArr[1]).diff(dateArr[0], 'day') + 1) * (direction === 'pre' ? -1 : 1)
    const moved = dateArr.map(day => dayjs(day).add(days, 'day').format('YYYY-MM-DD'))
    // A comparison of strings, which follows the calendar as long as dateFormat() gives today as
    // YYYY-MM-DD too. A range that would end after today is dropped whole, not shortened.
    if (moved[1] > dateFormat()) TamoToast.show('已经是最近的时段')
    else setDateArr(moved)
  }
  return (
    <Sample name="TamoSelectDate、TamoDatePicker" note="最晚到今天，最多一年" stacked>
      <TamoSelectDate dateArr={dateArr} dateClick={move} boxStyle={styles.bar} />
      <TamoSelectDateChange dateArr={dateArr} DateClick={move} rightDisabled={dateArr[1] >= dateFormat()} />
      <TamoButton size="m" onPress={() => navigation.navigate('tamoDatePicker', {dateArr, rule: withinAYear})}>
        选择起止日期
      </TamoButton>
    </Sample>
  )
}

function Drums() {
  // The confirmed place. An entry may be undefined, and the note leaves it out.
  const [place, setPlace] = useState<(string | undefined)[]>(['浙江', '宁波'])
  // The province under the wheel before anything is confirmed. It decides which cities are listed:
  // turning from 浙江 to 广东 swaps three cities for five, while place still says 宁波. Closing clears
  // it, so the list follows the confirmed place again.
  const [province, setProvince] = useState<string>()
  const columns = [
    {title: '省份', items: rows(Object.keys(cities))},
    {title: '城市', items: rows(cities[province ?? place[0] ?? ''])},
  ]
  return (
    <Sample name="Picker、PickerItem" note={`地区：${place.filter(Boolean).join(' ')}`} stacked>
      <Picker
        placeholder="选择地区"
        inputStyle={styles.trigger}
        closeText="取消"
        confirmText="确定"
        items={{columns}}
        value={place}
        onChange={(value, _index, _row, column) => column === 0 && setProvince(value)}
        onConfirm={([values]) => setPlace(values)}
        onClose={() => setProvince(undefined)}
      />
      <View style={styles.panel}>
        <PickerItem
          items={{columns: [{items: shelves}, {items: reasons}]}}
          value={['11 号货架']}
          itemStyle={styles.row}
          onConfirm={([values]) => TamoToast.show(values.join('，'))}
        />
      </View>
    </Sample>
  )
}

function Tags() {
  // Compared by identity, which works because reasons is built once for the module.
  const [chosen, setChosen] = useState(reasons[0])
  return (
    <Sample name="Tag" note="选中、未选、很长的、窄的">
      {reasons.map((reason, place) => (
        <Tag
          key={reason.value}
          active={reason === chosen}
          buttonSize={place > 1 ? 'small' : undefined}
          onPress={() => setChosen(reason)}
        >
          {reason.label}
        </Tag>
      ))}
    </Sample>
  )
}

/**
 * The bar's negative margin cancels the padding of the Sample card, so the date bar reaches the
 * card's edges.
 */
const styles = StyleSheet.create({
  wheels: {flexDirection: 'row'},
  bar: {marginHorizontal: -TOKEN.space_3},
  trigger: {padding: TOKEN.space_3, borderRadius: TOKEN.border_radius_s, backgroundColor: TOKEN.grey_05},
  panel: {overflow: 'hidden'},
  row: {height: 40},
})
