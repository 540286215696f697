/*
 * Demonstrates several small forms checked and filled as one collection. `useForms` creates the
 * shared `forms` object, two separate providers receive it, and each `TamoFormConsumer` adds a
 * form under its own name. The buttons at the bottom act on `forms` and so reach the forms of both
 * providers. The invoice form can be taken out and put back, which shows the collection with a
 * varying set of members.
 */
import {TamoFormConsumer, TamoFormProvider, useForms} from '@tamo/common'
import {TamoButton, TamoInput, TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {type RegisterOptions, useController} from 'react-hook-form'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

const defaults = {store: {name: '深圳南山科技园店'}}
/**
 * The outer keys are consumer names and the inner keys are field names within that form, so
 * renaming either in the page means renaming it here.
 */
const example = {store: {name: '广州天河店'}, invoice: {title: '广州天河商贸有限公司'}, contact: {phone: '13800138000'}}

type FieldProps = {name: string; label: string; pattern?: RegisterOptions['pattern']}

/**
 * `useController` gets no `control`, so it takes the form from context. A `Field` therefore has to
 * be rendered inside a `TamoFormConsumer`.
 */
function Field({name, label, pattern}: FieldProps) {
  // Each field is required, with the message built from its label: '手机号' gives '请输入手机号'. `pattern`
  // may be undefined, and then only the required rule applies.
  const {field, fieldState} = useController({name, rules: {required: `请输入${label}`, pattern}})
  return (
    <View style={styles.field}>
      <TamoText grey_7 font_size_3>
        {label}
      </TamoText>
      <TamoInput
        accessibilityLabel={label}
        placeholder="请输入"
        value={field.value ?? ''}
        onChange={field.onChange}
        onBlur={field.onBlur}
      />
      {fieldState.error ? (
        <TamoText red_10 font_size_2>
          {fieldState.error.message}
        </TamoText>
      ) : null}
    </View>
  )
}

export default function KitFormCollection() {
  const [forms] = useForms()
  // While this is false the invoice consumer is not rendered at all, rather than hidden.
  const [invoiced, setInvoiced] = useState(true)
  const [result, setResult] = useState('尚未检查')

  // The result must be awaited before the values or errors are read. On success the collected
  // values are printed as JSON, and on failure the error messages are joined with '；'.
  async function check() {
    const passed = await forms.triggerCollections()
    setResult(
      passed
        ? `通过：${JSON.stringify(forms.getCollectionValues())}`
        : `未通过：${forms.getFieldsError([]).join('；')}`,
    )
  }

  return (
    <SamplePage title="表单集合">
      <TamoFormProvider forms={forms} defaultValue={defaults}>
        <Sample name="门店" note="第一个 Provider，有两张表单" stacked>
          <TamoFormConsumer name="store">
            <Field name="name" label="门店名称" />
          </TamoFormConsumer>
          {invoiced ? (
            <TamoFormConsumer name="invoice">
              <Field name="title" label="发票抬头" />
            </TamoFormConsumer>
          ) : null}
          <TamoButton size="m" onPress={() => setInvoiced(!invoiced)}>
            {invoiced ? '移除发票表单' : '添加发票表单'}
          </TamoButton>
        </Sample>
      </TamoFormProvider>
      <TamoFormProvider forms={forms}>
        <Sample name="联系人" note="第二个 Provider，填的是同一个集合" stacked>
          <TamoFormConsumer name="contact">
            <Field name="phone" label="手机号" pattern={{value: /^1\d{10}$/, message: '手机号应为 11 位数字'}} />
          </TamoFormConsumer>
        </Sample>
      </TamoFormProvider>
      <Sample name="整个集合">
        <TamoButton size="m" type="primary" onPress={check}>
          检查
        </TamoButton>
        <TamoButton size="m" onPress={() => forms.setCollectionsValues(example)}>
          填入示例
        </TamoButton>
        <TamoButton size="m" onPress={() => forms.setCollectionsValues({})}>
          恢复默认
        </TamoButton>
        <TamoText grey_7 font_size_3 style={styles.result}>
          {result}
        </TamoText>
      </Sample>
    </SamplePage>
  )
}

const styles = StyleSheet.create({field: {gap: TOKEN.space_1}, result: {width: '100%'}})
