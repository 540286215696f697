/*
 * Shows the fields of a document line in three titled panels that share one form, and offers
 * buttons to two fuller order screens. FormProvider puts the form in context, so the fields are
 * tied to it by name and not by props. A value changed in one row can therefore show in another.
 */
import {ApproveQuantity, FormItems, Price, Quantity, Unit} from '@tamo/common'
import {TamoButton} from '@tamo/tamo'
import {FormProvider, useForm} from 'react-hook-form'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

/**
 * One 箱 holds 12 瓶 and one 提 holds 6, with 瓶 as the basic unit.
 */
const item = {unit: '箱', ratio: 12, basic_unit: '瓶', wholesale_unit: '提', wholesale_ratio: 6}

/**
 * These values must agree with one another from the start: 60 × 3 = 180, 1 箱 × 12 = 12 basic
 * units, and 100 ÷ 12 = 8.333 as a string of three decimals. The three groups share no key, so
 * their order is free.
 */
const defaultValues = {
  ...{approve_price: 60, approve_quantity: 3, approve_ratio: 12, approve_money: 180},
  ...{present_unit: '箱', present_ratio: 12, present_quantity: 1, basic_present_quantity: 12},
  ...{unit: '箱', ratio: 12, basic_stock_quantity: 100, stock_quantity: '8.333'},
}

const look = {newStyle: true, inputStyle: {minHeight: 24, fontSize: 15}}
/**
 * Describes a read-only row by field name, where the other rows bring a component of their own in
 * comp.
 */
const result = (name: string, label: string) => ({name, label, disabled: true, ...look})

/**
 * Each key serves as panel title and React key, and Object.entries keeps the order written here.
 * The elements are created once and hold no form values themselves.
 */
const panels = {
  核定: [
    {label: '核定单价', comp: <Price name="approve_price" accessibilityLabel="核定单价" {...look} />},
    {label: '核定数量', comp: <ApproveQuantity isNonnegative={false} accessibilityLabel="核定数量" {...look} />},
    result('approve_money', '核定金额'),
  ],
  赠品: [
    {label: '赠品数量', comp: <Quantity name="present_quantity" accessibilityLabel="赠品数量" {...look} />},
    {label: '赠品单位', comp: <Unit item={item} unitType="present" accessibilityLabel="赠品单位" newStyle />},
    result('present_ratio', '赠品换算率'),
  ],
  仓库: [
    {label: '库存单位', comp: <Unit item={item} unitType="wms" accessibilityLabel="库存单位" newStyle />},
    result('stock_quantity', '库存数量'),
  ],
}

export default function KitLineFields({navigation}: RemoteScreenProps) {
  // Validation waits until a field is left, so a half-typed number is not judged at each
  // keystroke.
  const form = useForm({defaultValues, mode: 'onBlur', reValidateMode: 'onBlur'})
  return (
    <SamplePage title="单据明细">
      <Sample name="订货明细" note="单价、数量、换算率、单位与批次互相重算">
        <TamoButton size="m" onPress={() => navigation.navigate('RemoteAppErp.OrderLine')}>
          填写并提交一行
        </TamoButton>
      </Sample>
      <Sample name="采购订单" note="门店、供应商、商品与批次都在选择页面里选，再回到订单">
        <TamoButton size="m" onPress={() => navigation.navigate('RemoteAppErp.PurchaseOrder')}>
          写一张订单
        </TamoButton>
      </Sample>
      <FormProvider {...form}>
        {Object.entries(panels).map(([title, rows]) => (
          <FormItems key={title} isNew title={title} data={rows} />
        ))}
      </FormProvider>
    </SamplePage>
  )
}
