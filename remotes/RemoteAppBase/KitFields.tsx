/*
 * Shows form rows, a memo, single-use fields and quantity inputs on one page. The form sections
 * share one react-hook-form instance through its provider, so fields are tied to it by name and a
 * single save checks them together. The outcome, saved values or the labels of failing fields,
 * goes into the note over the buttons. The quantity inputs and the permission buttons stand
 * outside the provider and keep out of the form.
 */
import {
  AuthButtonGroup,
  ButtonGroup,
  Field,
  FormItem,
  FormItems,
  FormListItem,
  FormPanel,
  FormSingleModel,
  Memo,
  QuantityInput,
} from '@tamo/common'
import {TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {type ReactNode, useState} from 'react'
import {FormProvider, useForm} from 'react-hook-form'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * The keys are the names the fields use. Resetting returns to these values, and the red dot
 * appears once the form differs from them.
 */
const defaultValues = {
  code: 'CG20260518001',
  source: '',
  cost: '42.50',
  weight: '12.5',
  unit: '箱',
  contact: '',
  phone: '',
  gate: '',
  memo: '',
  plate: '',
  days: '',
}
const units = ['箱', '提', '瓶'].map(unit => ({label: unit, value: unit}))
/**
 * Serves both as row labels and as the wording of the error note. A field that gains rules needs
 * an entry here, or the note has no label for it.
 */
const labels: Record<string, string> = {contact: '收货人', phone: '联系电话', memo: '备注'}

/**
 * Rows are either described by a name or bring their own component, as the unit does. The map at
 * the end gives all of them the new style.
 */
const goods = [
  {name: 'code', label: '单据号', disabled: true},
  {name: 'source', label: '来源单据', disabled: true},
  {name: 'cost', label: '成本价', auth: false, unit: '元'},
  {name: 'weight', label: '毛重', unit: '千克', keyboardType: 'numeric' as const},
  {label: '单位', comp: <FormSingleModel name="unit" data={units} newStyle accessibilityLabel="单位" />},
].map(record => ({...record, newStyle: true}))

/**
 * The rules are what validation checks, while require is a separate prop on the row, so change the
 * two together. The phone pattern is anchored at both ends: a 1 and exactly ten more digits, with
 * no spaces.
 */
const delivery = [
  {name: 'contact', label: labels.contact, require: true, rules: {required: true}, newStyle: true},
  {name: 'phone', label: labels.phone, require: true, rules: {required: true, pattern: /^1\d{10}$/}, newStyle: true},
  {name: 'gate', label: '送货车辆进入园区时的门岗与登记要求', mode: 'vertical', multiline: true},
  {
    label: labels.memo,
    mode: 'vertical',
    comp: (
      <Memo
        multiline
        inputStyle={{minHeight: 24, paddingVertical: 0, paddingLeft: 3}}
        accessibilityLabel={labels.memo}
      />
    ),
  },
]

/**
 * The text takes the room that is left, and the input gets at most half of the row, so a long text
 * wraps instead of squeezing the input out.
 */
const Line = ({text, children}: {text: string; children: ReactNode}) => (
  <View style={styles.line}>
    <TamoText grey_7 font_size_3 style={styles.fill}>
      {text}
    </TamoText>
    <View style={styles.quantity}>{children}</View>
  </View>
)

/**
 * Each text repeats what its input last reported, which makes the difference in timing visible:
 * one reports on leaving, the other, with changeImme, while typing. Values are kept as strings, so
 * trailing zeros as in 3.000 survive.
 */
function Quantities() {
  const [onLeaving, setOnLeaving] = useState('3.000')
  const [atOnce, setAtOnce] = useState('')
  return (
    <Sample name="QuantityInput" stacked>
      <Line text={`离开时报告，0 到 100：${onLeaving}`}>
        <QuantityInput accessibilityLabel="订货量" value={onLeaving} min={0} max={100} onChangeText={setOnLeaving} />
      </Line>
      <Line text={`边输入边报告：${atOnce}`}>
        <QuantityInput accessibilityLabel="盘点量" value={atOnce} changeImme onChangeText={setAtOnce} />
      </Line>
      <Line text="只读">
        <QuantityInput value={24} disabled />
      </Line>
    </Sample>
  )
}

export default function KitFields() {
  // Created here, above the provider, so the buttons can save, reset and read isDirty for fields
  // in different sections.
  const form = useForm({defaultValues})
  const [result, setResult] = useState('')
  // The option modal keeps its own choice: it starts anew with the form.
  const [resets, setResets] = useState(0)

  // handleSubmit returns a function that validates first and then runs one of the two callbacks.
  // With contact and phone both empty the second runs and the note names 收货人 and 联系电话. The first
  // prints only the four listed fields, not the whole form.
  const save = form.handleSubmit(
    () => setResult(`已保存：${JSON.stringify(form.getValues(['contact', 'phone', 'weight', 'unit']))}`),
    errors =>
      setResult(
        `请检查：${Object.keys(errors)
          .map(name => labels[name])
          .join('、')}`,
      ),
  )
  // The form values go back first, then the changed key remounts the goods section when React
  // renders again, so its fields start from the restored values. The delivery section has no such
  // key and stays mounted. Clearing the result brings the hint back into the note.
  function reset() {
    form.reset()
    setResets(resets + 1)
    setResult('')
  }

  return (
    <SamplePage title="表单字段">
      <FormProvider {...form}>
        <FormItems key={resets} title="商品" data={goods} style={styles.plain} />
        <FormItems isNew title="收货" data={delivery} />
        <Sample name="ButtonGroup" note={result || '保存时检查上面的两张表单'} stacked>
          <ButtonGroup okText="保存" redDot={form.formState.isDirty} isSplit onReset={reset} onOk={save} />
        </Sample>
        <FormPanel title="单独使用">
          <FormListItem>
            <Field name="plate" newStyle placeholder="没有标签的输入框" />
          </FormListItem>
          <FormItem
            name="days"
            label="距保质期届满的天数"
            labelWordWrapped={false}
            labelInfoShow={() => TamoToast.show('少于这个天数的商品不收货')}
            unit="天"
            containerStyles={styles.lastRow}
          />
        </FormPanel>
      </FormProvider>
      <Quantities />
      <Sample name="AuthButtonGroup" note="只有“审核”的权限" stacked>
        <AuthButtonGroup resetText="驳回" okText="审核" okTextAuth onOk={() => TamoToast.show('已审核')} />
      </Sample>
    </SamplePage>
  )
}

/**
 * The last row has no bottom border, since nothing follows it in the panel.
 */
const styles = StyleSheet.create({
  plain: {marginTop: 0, paddingHorizontal: 14, borderRadius: 12, backgroundColor: '#fff'},
  lastRow: {paddingRight: 14, borderBottomWidth: 0},
  line: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_2},
  fill: {flex: 1},
  quantity: {maxWidth: '50%', padding: TOKEN.space_1, borderRadius: TOKEN.border_radius_s, backgroundColor: TOKEN.bg},
})
