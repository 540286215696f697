/*
 * Shows three filter components, each in its own sample with its own form instances and its own
 * copy of the reported values. The drop-down and the template report when their OK button is
 * pressed, and the date pickers report through `onChange`. `Reported` prints whatever arrived
 * last.
 */
import {dayjs} from '@tamo/core/dates'
import {TamoFilter, TamoFilterDatePick, TamoFilterTemplate, TamoForm, TamoText} from '@tamo/tamo'
import {useState} from 'react'
import {GoodsConditions} from '../goods/GoodsConditions'
import {Sample, SamplePage} from './Sample'

export default function KitFormFilters() {
  return (
    <SamplePage title="筛选下拉与模版">
      <Filter />
      <Dates />
      <Template />
    </SamplePage>
  )
}

/**
 * Undefined means nothing has been reported yet; an empty object counts as a report and is printed
 * as '{}'.
 */
const Reported = ({values}: {values?: object}) => (
  <TamoText grey_45 font_size_2>
    {values ? JSON.stringify(values) : '还没有确定'}
  </TamoText>
)

function Filter() {
  const [form] = TamoForm.useForm()
  const [values, setValues] = useState<object>()
  return (
    <Sample name="TamoFilter" note="角标是已填条件的个数；重置回到初始值：税率 13%" stacked>
      <TamoFilter
        formProps={{form, initialValues: {tax_rate: 13}}}
        buttonGroupProps={{onOk: () => setValues(form.getFieldsValue())}}
      >
        <GoodsConditions />
      </TamoFilter>
      <Reported values={values} />
    </Sample>
  )
}

const spans = [1, 7, 30, 90].map(days => ({label: days === 1 ? '今天' : `近${days}天`, days}))
/**
 * Turns a stored range back into a day count, as a string. Both ends count, hence the `+ 1`: from
 * '2026-05-12 00:00:00' to '2026-05-18 23:59:59' is 6 full days apart and gives '7', the 近7天 entry
 * of `spans`. Without a range it returns undefined.
 */
const spanOf = (range?: string[]) => range && String(dayjs(range[1]).diff(range[0], 'day') + 1)

/**
 * Each picker has its own form, but both write to the same `values`, so the text shows whichever
 * changed last.
 */
function Dates() {
  const [created] = TamoForm.useForm()
  const [audited] = TamoForm.useForm()
  const [values, setValues] = useState<object>()
  return (
    <Sample name="TamoFilterDatePick" note="常用范围与自定义；按天数给出的范围，带时分秒" stacked>
      <TamoFilterDatePick name="created" form={created} customer onChange={setValues} />
      <TamoFilterDatePick
        name="audited"
        form={audited}
        placeholder="审核时间"
        format="YYYY-MM-DD HH:mm:ss"
        showFormat="M月D日"
        sperator=" 至 "
        customTimeOptions={spans}
        getValueProps={spanOf}
        onChange={setValues}
      />
      <Reported values={values} />
    </Sample>
  )
}

/**
 * Values are read from the form only on OK, so edits that have not been confirmed do not show
 * below.
 */
function Template() {
  const [form] = TamoForm.useForm()
  const [values, setValues] = useState<object>()
  return (
    <Sample name="TamoFilterTemplate" note="模版由使用者自己保存" stacked>
      <TamoFilterTemplate formProps={{form}} buttonGroupProps={{onOk: () => setValues(form.getFieldsValue())}}>
        <GoodsConditions />
      </TamoFilterTemplate>
      <Reported values={values} />
    </Sample>
  )
}
