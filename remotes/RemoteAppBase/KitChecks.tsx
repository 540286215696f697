/*
 * Shows checkboxes, switches and cells in their usual states, with long names among them to test
 * wrapping. Most of the controls keep their own value or are fixed. Two parts are driven by the
 * page: a group of shifts with a box that ticks them all, and a cell whose text follows the switch
 * inside it.
 */
import {
  TamoCell,
  TamoCheckbox,
  TamoCheckboxCustom,
  TamoIconfontNew,
  TamoSwitch,
  TamoText,
  TamoToast,
  TOKEN,
} from '@tamo/tamo'
import {useState} from 'react'
import {View} from 'react-native'
import {longName, optionsOf} from '../storeOptions'
import {Sample, SamplePage} from './Sample'

/**
 * The box for all and the group both read this list, so a new shift is counted by both.
 */
const shifts = optionsOf('早班', '中班', '晚班')

export default function KitChecks() {
  // Holds values, not option objects, so the starting one must equal the value of a shift for its
  // box to be ticked.
  const [chosen, setChosen] = useState(['中班'])
  // Feeds both the text of the cell and its switch, so the two can't disagree.
  const [notified, setNotified] = useState(true)
  // Comparing lengths is enough as long as chosen holds distinct values of shifts. One of three
  // gives the half-ticked state, three the full tick and none an empty box. Ticking the box stores
  // all three values, and unticking it stores an empty list, which the note shows as 无.
  const all = chosen.length === shifts.length
  // Controls with defaultValue, or with no value at all, start from it and then change by
  // themselves. The disabled ones are given a fixed value or none, so both the ticked and the
  // unticked look are shown.
  return (
    <SamplePage title="勾选、开关与单元格">
      <Sample name="TamoCheckbox" stacked>
        <TamoCheckbox defaultValue label="设为默认模板" />
        <TamoCheckbox type="square" defaultValue activeColor={TOKEN.green_10} label="方形，自己的颜色" />
        <TamoCheckbox label={longName} />
        <TamoCheckbox accessibilityLabel="饮料">
          <TamoText grey_45 onPress={() => TamoToast.show('展开饮料')}>
            只有圆圈勾选，文字另有用处
          </TamoText>
        </TamoCheckbox>
        <TamoCheckbox disabled value label="不能取消" />
        <TamoCheckbox disabled label="不能勾选" />
      </Sample>
      <Sample name="TamoCheckboxCustom · TamoCheckbox.Group" note={`已选：${chosen.join('、') || '无'}`} stacked>
        <TamoCheckboxCustom
          checked={all}
          indeterminate={!all && chosen.length > 0}
          onChange={({target}) => setChosen(target.checked ? shifts.map(shift => shift.value) : [])}
        >
          <TamoText>全选</TamoText>
        </TamoCheckboxCustom>
        <TamoCheckbox.Group direction="horizontal" options={shifts} value={chosen} onChange={setChosen} />
        <TamoCheckboxCustom defaultChecked size={20}>
          {longName}
        </TamoCheckboxCustom>
        <TamoCheckboxCustom disabled>
          <TamoText grey_25>不能勾选</TamoText>
        </TamoCheckboxCustom>
      </Sample>
      <Sample name="TamoSwitch">
        <TamoSwitch accessibilityLabel="关着" />
        <TamoSwitch accessibilityLabel="开着" defaultValue />
        <TamoSwitch accessibilityLabel="大号" defaultValue size={32} activeColor={TOKEN.green_10} />
        <TamoSwitch accessibilityLabel="不能改" value disabled />
      </Sample>
      <Sample name="TamoCell" stacked>
        <View>
          <TamoCell title="收货门店" value="人民广场店" onPress={() => TamoToast.show('收货门店')} />
          <TamoCell title="备注" titleExtra={<TamoIconfontNew name="bianji-1" size={18} />} value={longName} />
          <TamoCell title={longName} value="营业中" theme={{cell_icon_color: TOKEN.yellow_10}} />
          <TamoCell
            title="到货提醒"
            value={notified ? '开' : '关'}
            valueExtra={<TamoSwitch accessibilityLabel="到货提醒" value={notified} onChange={setNotified} />}
            isLink={false}
            divider={false}
          />
        </View>
      </Sample>
    </SamplePage>
  )
}
