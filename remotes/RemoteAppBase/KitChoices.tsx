/*
 * Shows toggles, tag and check lists, a date picker and corner tags together on one sample page.
 * The page component owns the name of the current entry list and passes the matching names down.
 * Within a section several widgets are bound to one piece of state, so a choice made in one of
 * them appears in the others and in the note. Selections live in component state and go back to
 * their starting values when their section is remounted.
 */
import {XCheckList, XDatePicker, XItemSelect, XTag, XTagSelect, XText, XToggleTab} from '@tamo/common'
import {TamoSmallLoading, TamoToggle, TamoToggleChange} from '@tamo/common/widgets'
import {TamoTag} from '@tamo/common/widgets/TamoTag'
import {TamoButton, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Choices} from './Choices'
import {type EntryList, entryLists} from './entries'
import {Sample, SamplePage} from './Sample'

/**
 * The value is what the state below stores, and the label is what the note prints. The same array
 * goes to the tabs and the toggles, so an entry needs all of its keys.
 */
const periods = [
  {name: '日', label: '今日', value: 'day'},
  {name: '周', label: '本周', value: 'week'},
  {name: '月', label: '本月', value: 'month'},
]

/**
 * The second entry carries one long label and no name, next to the short first entry taken from
 * the list above.
 */
const longPeriods = [periods[0], {label: '从本财年第一个营业日到昨天为止', value: 'year'}]

/**
 * The state is bound to two of the toggles: the one with dateType and the one built from active
 * flags. The first reports an item, the second an index that is looked up in periods, so the
 * mapped list must keep the order of periods. The other toggles get no handler here and leave the
 * note alone.
 */
function Toggles() {
  // This must stay one of the values in periods, because the note finds its label by it: week
  // gives 本周.
  const [period, setPeriod] = useState('week')
  return (
    <Sample name="分段开关" note={`当前：${periods.find(({value}) => value === period)?.label}`} stacked>
      <View style={[styles.bar, styles.blue]}>
        <XToggleTab light field={periods} />
      </View>
      <XToggleTab field={periods} value="month" />
      <View style={[styles.bar, styles.blue]}>
        <TamoToggle toggleList={periods} dateType={period} onChange={({value}) => setPeriod(value)} />
      </View>
      <View style={styles.bar}>
        <TamoToggle isWhite toggleList={longPeriods} />
      </View>
      <View style={styles.bar}>
        <TamoToggleChange
          toggleList={periods.map(item => ({...item, active: item.value === period}))}
          setToggleListActive={index => setPeriod(periods[index].value)}
        />
      </View>
    </Sample>
  )
}

/**
 * Rebuilds the rows from the names on each render and binds one single choice and one multiple
 * choice to several widgets. The read-only list shows the multiple choice without being able to
 * change it.
 */
function Lists({names}: {names: string[]}) {
  // A value is its position plus one, so names[value - 1] leads back to the name. The counts are
  // made up but stable: index 0 gives 12, index 5 gives 197, and index 6 wraps from 234 to 34.
  const field = names.map((name, index) => ({name, value: index + 1, count: (index * 37 + 12) % 200}))
  const [one, setOne] = useState(1)
  // Starts with the second row. In a list with fewer than two names that value has no name, and
  // the flatMap in the note drops it through its empty array, so the note falls back to 无.
  const [many, setMany] = useState([2])
  // Shared by the three check lists, so their columns and height stay alike. The entries of
  // colNames must be keys of the rows built above.
  const columns = {field, header: ['名称', '单数'], colNames: ['name', 'count'], height: 160}
  return (
    <>
      <Sample name="单选" note={`已选：${names[one - 1] ?? '无'}`} stacked>
        <XTagSelect field={field.slice(0, 6)} colNumber={3} value={one} onChange={setOne} />
        <View style={styles.list}>
          <XItemSelect canScroll field={field} value={one} onChange={setOne} />
        </View>
        <XCheckList {...columns} hasBorder value={one} onChange={setOne} />
      </Sample>
      <Sample name="多选" note={`已选：${many.flatMap(value => names[value - 1] ?? []).join('、') || '无'}`} stacked>
        <XCheckList
          {...columns}
          isMultiple
          hasBorder
          colWidth={['75%', '25%']}
          colAlign={['left', 'right']}
          value={many}
          onChange={setMany}
        />
        <XTagSelect isMultiple field={field} value={many} onChange={setMany}>
          <XTag role="button" text="清空" disabled={!many.length} onPress={() => setMany([])} />
        </XTagSelect>
      </Sample>
      <Sample name="只读" stacked>
        <XCheckList {...columns} readonly isMultiple value={many} />
      </Sample>
    </>
  )
}

/**
 * The date and the loading flag are independent: the button only flips the indicator, and the
 * picker keeps its value meanwhile. While the date is empty the note says 未选择.
 */
function Calendar() {
  const [date, setDate] = useState('')
  const [loading, setLoading] = useState(false)
  return (
    <Sample name="XDatePicker" note={`日期：${date || '未选择'}`} stacked>
      <View>
        <XDatePicker value={date} onChange={setDate} />
        <TamoSmallLoading loading={loading} />
      </View>
      <TamoButton size="s" onPress={() => setLoading(!loading)}>
        {loading ? '结束加载' : '显示加载中'}
      </TamoButton>
    </Sample>
  )
}

export default function KitChoices() {
  // Also serves as the key of Lists. A new name remounts that section, which puts its choices back
  // to 1 and [2]; without the key, a position picked in a long list could point past the end of a
  // shorter one.
  const [list, setList] = useState<EntryList>('三个')
  return (
    <SamplePage title="单选与多选">
      <Toggles />
      <View style={styles.lists}>
        <Choices among={entryLists} chosen={list} onChoose={setList} />
      </View>
      <Lists key={list} names={entryLists[list]} />
      <Calendar />
      <Sample name="角标">
        {[undefined, '内测中'].map(text => (
          <View key={text ?? ''} style={styles.tile}>
            <XText>门店订货</XText>
            <TamoTag text={text} tagStyle={styles.corner} />
          </View>
        ))}
      </Sample>
    </SamplePage>
  )
}

/**
 * The list height of 160 equals the height given to the check lists. The corner style is absolute,
 * so the tag sits in the top right of its tile without pushing the text aside.
 */
const styles = StyleSheet.create({
  bar: {height: 40, justifyContent: 'center'},
  blue: {paddingHorizontal: TOKEN.space_2, borderRadius: TOKEN.border_radius_m, backgroundColor: '#1A6AFF'},
  lists: {paddingTop: TOKEN.space_2, borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff', overflow: 'hidden'},
  list: {maxHeight: 160},
  tile: {padding: TOKEN.space_5, borderRadius: 10, backgroundColor: TOKEN.grey_05},
  corner: {position: 'absolute', top: 0, right: 0},
})
