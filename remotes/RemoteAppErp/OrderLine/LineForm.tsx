import {useBatchChange as applyBatch, FormItems, Memo, Price, Quantity, Ratio, Unit} from '@tamo/common'
import {ShadowFooter} from '@tamo/common/components/ShadowFooter'
import {formatMoney, formatQuantity} from '@tamo/core/numbers'
import {useSend} from '@tamo/core/requests'
import {TamoButton, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {useRef} from 'react'
import {FormProvider, useForm, useWatch} from 'react-hook-form'
import {Pressable, ScrollView, StyleSheet, View} from 'react-native'
import type {Batch, Goods, Line} from './api'
import {Batches} from './Batches'
import {firstLine} from './firstLine'

type Entered = keyof typeof complaints

const complaints = {
  price: '单价须为大于 0 的数字',
  quantity: '数量须为不等于 0 的数字',
  ratio: '换算率须为大于 0 的数字',
  memo: '备注不能超过 200 个字',
}

/** Watches its own figure, so that a keystroke doesn't draw the whole form. */
function Figure({name, label, format}: {name: keyof Line; label: string; format: typeof formatMoney}) {
  const figure = useWatch({name})
  return (
    <TamoText font_size_4 role="status" aria-label={label} numberOfLines={1}>
      {format(figure || 0)}
    </TamoText>
  )
}

const figure = (name: keyof Line, label: string, format: typeof formatMoney, unit?: string) => ({
  label,
  unit,
  comp: <Figure name={name} label={label} format={format} />,
})

type LineFormProps = {
  goods: Goods
  onChooseGoods?(): void
  /** Of an order, where the goods and the batch are picked. */
  line?: Line
  /** Fails when the line was not taken. */
  onEntered(line: Line): unknown
}

export function LineForm({goods, onChooseGoods, line: given, onEntered}: LineFormProps) {
  // After a first submit a form would validate every keystroke, and an emptied price would become "0.0000".
  const form = useForm<Line>({defaultValues: given ?? firstLine(goods), mode: 'onBlur', reValidateMode: 'onBlur'})
  const unchecked = useRef<Entered>(undefined)
  const saved = useRef('')

  /** On a phone a press leaves the cursor in its field. The other rules would undo an entry whose own has not run. */
  async function settle() {
    const name = unchecked.current
    unchecked.current = undefined
    if (name) await form.trigger(name)
  }

  const {send, sending} = useSend(async () => {
    await settle()
    // It has made the price negative, which the price's rule would wipe.
    if (Number(form.getValues('ratio')) < 0) return TamoToast.show(complaints.ratio)
    // Not `handleSubmit`: it hands over the values from before the rules ran.
    await form.trigger()
    const values = form.getValues()
    const line = {...values, money: formatMoney(values.money)}
    // A wrong price has been put back to 0, which its rule lets pass.
    const stops = (name: Entered) => form.getFieldState(name).invalid || (name === 'price' && !Number(line.price))
    const stopper = (Object.keys(complaints) as Entered[]).find(stops)
    if (stopper) return TamoToast.show(complaints[stopper])
    if (given) return Number(line.quantity) > 0 ? onEntered(line) : TamoToast.show('数量须大于 0')
    // The service can answer between the taps of a double one.
    if (saved.current === JSON.stringify(line)) return TamoToast.show('这一行已提交，没有新的改动')
    await onEntered(line)
    saved.current = JSON.stringify(line)
    TamoToast.show(`已提交，金额 ${line.money} 元`)
  })

  async function chooseBatch({batch_number, unit, ratio, basic_price, basic_stock_quantity}: Batch) {
    await settle()
    form.setValue('batch_number', batch_number)
    applyBatch(unit, ratio, basic_price, basic_stock_quantity, form)
    // Unrounded, so that the price comes back whole from another unit.
    if (basic_price) form.setValue('basic_price', basic_price)
  }

  const entry = (name: Entered, accessibilityLabel: string) => ({
    accessibilityLabel,
    newStyle: true,
    inputStyle: styles.input,
    onChange() {
      unchecked.current = name
    },
    onBlur() {
      unchecked.current = undefined
    },
  })
  const entries = [
    {label: '单位', comp: <Unit item={goods} newStyle />},
    {label: '单价', require: true, unit: '元', comp: <Price {...entry('price', '单价')} />},
    {
      label: '数量',
      require: true,
      comp: <Quantity {...entry('quantity', '数量')} ruleFunc={text => Number(text) !== 0} />,
    },
    // After the price: before it, its rule would work the price out anew from a rounded basic price.
    {label: '换算率', require: true, comp: <Ratio {...entry('ratio', '换算率')} />},
    figure('money', '金额', formatMoney, '元'),
    figure('basic_quantity', '基本数量', formatQuantity),
    // A store doesn't learn what the chain pays.
    {label: '采购价', name: 'purchase_price', unit: '元', auth: false, newStyle: true, inputStyle: styles.input},
    {label: '备注', comp: <Memo {...entry('memo', '备注')} />},
  ]

  return (
    <FormProvider {...form}>
      <ScrollView contentContainerStyle={styles.page}>
        <Pressable
          role="button"
          aria-label={onChooseGoods && '更换商品'}
          disabled={!onChooseGoods}
          style={styles.goods}
          onPress={onChooseGoods}
        >
          <View style={styles.names}>
            <TamoText semiBold font_size_5>
              {goods.name || '未命名商品'}
            </TamoText>
            <TamoText grey_45 font_size_2>
              {`代码 ${goods.code ?? '无'} · 税率 ${goods.tax_rate ?? 0}%`}
            </TamoText>
          </View>
          {onChooseGoods ? (
            <TamoText font_size_3 style={styles.change}>
              更换
            </TamoText>
          ) : null}
        </Pressable>
        <FormItems isNew data={entries} />
        {given ? null : <Batches goodsId={goods.id} onChoose={chooseBatch} />}
      </ScrollView>
      <ShadowFooter>
        <TamoButton type="primary" disabled={sending} onPress={() => send()}>
          {given ? '确定' : '提交'}
        </TamoButton>
      </ShadowFooter>
    </FormProvider>
  )
}

const styles = StyleSheet.create({
  page: {padding: TOKEN.space_3, gap: TOKEN.space_3},
  goods: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, borderRadius: 12, backgroundColor: '#fff'},
  names: {flex: 1, gap: TOKEN.space_1},
  change: {color: '#1A6AFF'},
  input: {minHeight: 24, fontSize: 15},
})
