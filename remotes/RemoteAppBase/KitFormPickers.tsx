/*
 * Collects date, list and page pickers in one react-hook-form form, and adds a sample of
 * `DateSelect` that works without a form. `dates` and `lists` describe the rows as data, and
 * `FormItems` renders them inside the `FormProvider`, from which the pickers get their form.
 * Saving validates and prints the values with records shortened to their ids. Resetting restores
 * the defaults and clears that text.
 */
import {ButtonGroup, DateSelect, FormDate, FormItems, FormModal, FormPage} from '@tamo/common'
import {FormYearMonthPicker} from '@tamo/common/components/FormYearMonthPicker'
import {FormYearPicker} from '@tamo/common/components/FormYearPicker'
import {useState} from 'react'
import {FormProvider, useForm} from 'react-hook-form'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * The keys are the `name` props of the pickers, and `form.reset()` returns to these values. `made`
 * and `approvers` are filled in because their pickers are not editable, whereas `approved` has no
 * entry and so starts undefined.
 */
const defaultValues = {
  day: '2026-05-18',
  arrival: '',
  month: '',
  year: '',
  made: '2026-05-01 09:30:00',
  buyer: '',
  reason: '',
  colleagues: [],
  store: [],
  departments: [],
  approvers: ['周慧敏', '李娜'],
}

const required = {required: true}
const formater = {labelKey: 'name'}
const reasons = ['临期', '破损', '送错商品', '运输途中冷链中断，到店时中心温度已经高于验收标准，门店拒收整批商品'].map(
  name => ({name}),
)

/**
 * The elements are created once, when the module loads, but they look up the form only when
 * rendered, so they work as long as `FormItems` stays inside the provider. For a mandatory row,
 * `require` goes to `FormItems` and `rules` to the picker; only the latter is a validation rule,
 * so set both.
 */
const dates = [
  {label: '订货日期', require: true, comp: <FormDate name="day" rules={required} />},
  {label: '到货时间', comp: <FormDate name="arrival" dateMode="datetime" minimumDate={new Date()} />},
  {label: '账期', comp: <FormYearMonthPicker name="month" />},
  {label: '预算年度', comp: <FormYearPicker name="year" />},
  {label: '制单时间', comp: <FormDate name="made" dateMode="datetime" editable={false} />},
  {label: '审核日期', comp: <FormDate name="approved" editable={false} />},
]

const lists = [
  {label: '采购员', require: true, comp: <FormModal name="buyer" title="采购员" checkedKey="" rules={required} />},
  {label: '退货原因', comp: <FormModal name="reason" title="退货原因" checkedKey="" lockData={reasons} searchName />},
  {
    label: '抄送同事',
    comp: (
      <FormPage
        name="colleagues"
        title="抄送同事"
        mode="small"
        url="/erp-mdm/qel.erp.user.page"
        formater={formater}
        multiple
        allClear
      />
    ),
  },
  {
    label: '收货门店',
    comp: (
      <FormPage
        name="store"
        title="收货门店"
        mode="large"
        url="/erp-mdm/qel.erp.store.short.page"
        formater={formater}
        allClear
      />
    ),
  },
  {
    label: '费用部门',
    comp: <FormPage name="departments" title="费用部门" targetRoute="departmentSelect" formater={formater} allClear />,
  },
  {label: '审批人', comp: <FormPage name="approvers" editable={false} />},
]

/**
 * The caller owns the state here. The first picker also has its open state held outside, the
 * second leaves that out, and the disabled one needs no setter.
 */
function KeptByCaller() {
  const [open, setOpen] = useState(false)
  const [moment, setMoment] = useState('')
  const [day, setDay] = useState('2026-05-18')
  return (
    <Sample name="DateSelect" note="不需要表单" stacked>
      <View>
        <DateSelect
          title="盘点时间"
          mode="datetime"
          value={moment}
          setValue={setMoment}
          open={open}
          setOpen={setOpen}
        />
        <DateSelect title="生产日期" isKitPicker value={day} setValue={setDay} />
        <DateSelect title="入库日期" disabled value="2026-05-20" />
      </View>
    </Sample>
  )
}

/**
 * A `JSON.stringify` replacer, called for the whole object first and then for each nested value. A
 * record such as `{id: 7, name: 'A'}` becomes 7. Strings, lists and the form object itself have no
 * `id` and pass through, and the optional chaining lets null through as well.
 */
const idsOnly = (_: string, value: {id?: unknown} | null) => value?.id ?? value

export default function KitFormPickers() {
  const form = useForm({defaultValues})
  const [result, setResult] = useState('')
  // `handleSubmit` runs the validation and calls the first function if it passes, the second if it
  // does not.
  const save = form.handleSubmit(
    () => setResult(`已保存：${JSON.stringify(form.getValues(), idsOnly)}`),
    () => setResult('请填写标红的字段'),
  )
  function reset() {
    form.reset()
    setResult('')
  }

  return (
    <SamplePage title="表单选择">
      <FormProvider {...form}>
        <FormItems title="日期" data={dates} style={styles.card} />
        <FormItems title="列表与页面" data={lists} style={styles.card} />
      </FormProvider>
      <Sample name="表单的内容" note={result} stacked>
        <ButtonGroup okText="保存" onReset={reset} onOk={save} />
      </Sample>
      <KeptByCaller />
    </SamplePage>
  )
}

const styles = StyleSheet.create({
  card: {marginTop: 0, paddingHorizontal: 14, borderRadius: 12, backgroundColor: '#fff'},
})
