/*
 * Shows text inputs, number inputs and steppers in their various rules and states. The number
 * inputs and steppers are controlled, so NumberField and Stepper each wrap one with its own state,
 * and the samples need only give a starting value. The plain text inputs go without such a
 * wrapper.
 */
import {XInput, XInputNumber, XPlusMinus, XText} from '@tamo/common'
import {type ComponentProps, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * The given value is only the starting one: useState reads it on the first render, and a later
 * change of the prop has no effect. value and onChange come after the spread so that the local
 * state wins.
 */
function NumberField({value: first, ...props}: ComponentProps<typeof XInputNumber>) {
  const [value, setValue] = useState(first)
  return (
    <View style={styles.line}>
      <XInputNumber {...props} value={value} onChange={setValue} />
    </View>
  )
}

/**
 * name is taken out of the props and used as visible text and as the label of the group, which
 * tells the otherwise similar steppers apart for a screen reader.
 */
function Stepper({name, value: first, ...props}: ComponentProps<typeof XPlusMinus> & {name: string}) {
  // Keeps the type it is given: 3 stays a number, '2.500' a string with its zeros, and a stepper
  // without a value starts undefined, not at 0.
  const [value, setValue] = useState(first)
  return (
    <View role="group" aria-label={name} style={styles.stepper}>
      <XText>{name}</XText>
      <XPlusMinus {...props} value={value} onChange={setValue} />
    </View>
  )
}

export default function KitNumbers() {
  return (
    <SamplePage title="输入框与步进器">
      <Sample name="XInput" note="点进去时全选" stacked>
        <XInput placeholder="请输入商品名称" />
        <XInput accessibilityLabel="只有底线" type="bottomLine" defaultValue="只有底线" />
        <XInput
          accessibilityLabel="商品名称"
          type="round"
          defaultValue="云南高山日晒小粒咖啡豆中度烘焙家庭分享装 1000 克（两袋装）"
        />
        <XInput type="password" placeholder="请输入口令" />
        <XInput accessibilityLabel="不可编辑" editable={false} value="不可编辑" />
        <XInput accessibilityLabel="小号" small defaultValue="12" />
      </Sample>
      <Sample name="XInputNumber" note="离开时补齐小数位，没有填写的保持为空" stacked>
        <NumberField frontText="件数" rule="positiveInteger" value="12" />
        <NumberField frontText="金额" rule="positiveNumberWithDecimal2" value="128.50" />
        <NumberField frontText="数量" />
        <NumberField frontText="含税并已扣除供应商返利的采购单价" rule="positiveNumberWithDecimal4" value="3.1250" />
        <NumberField frontText="不可编辑" editable={false} small value={36} />
      </Sample>
      <Sample name="XPlusMinus" note="上限只管按钮，手填的数可以更大" stacked>
        <Stepper name="最多 5 箱" editable max={5} rule="positiveInteger" value={3} />
        <Stepper name="散称" editable value="2.500" />
        <Stepper name="未填写" editable />
        <Stepper name="不可编辑" editable={false} value="999999.999" />
      </Sample>
    </SamplePage>
  )
}

const styles = StyleSheet.create({
  line: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#E5E6EA'},
  stepper: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
})
