/*
 * Lays out a long store form in four groups, with a footer that clears or submits it. `TamoForm`
 * holds the values through the `form` instance, and each `Item` binds its input by name.
 * Submitting validates first and then either shows a toast with the store name or scrolls the page
 * to the error. That scrolling needs two refs, one to the form handle and one to the surrounding
 * scroll view. The invoice title and the contact rows are the parts whose fields come and go while
 * the form is in use.
 */
import {PageWrapper} from '@tamo/common'
import {
  TamoButton,
  TamoButtonGroup,
  TamoCheckbox,
  TamoDropdownList,
  TamoForm,
  type TamoFormHandle,
  TamoInput,
  TamoNumberInputPro,
  TamoSegmentedControl,
  TamoSelector,
  TamoSelectorNew,
  TamoSlider,
  TamoSwitch,
  TamoText,
  TamoTextArea,
  TamoToast,
  TOKEN,
} from '@tamo/tamo'
import {atFirstTap, once} from '@tamo/theme/floating'
import {type ReactNode, useRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {optionsOf} from '../storeOptions'
import {ThemeSwitch} from './Sample'

const {Item, List} = TamoForm

/**
 * The option lists live outside the component, so the inputs get the same arrays on each render.
 */
const kinds = optionsOf('直营店', '加盟店', '前置仓')
const regions = optionsOf('华东', '华南', '华北', '华中', '西南')
const ranges = optionsOf('生鲜', '乳品', '烘焙', '酒水', '日用')
const deliveries = optionsOf('每天', '隔天', '每周')
const payments = optionsOf('现结', '周结', '月结', '季结')
const services = optionsOf('外卖', '自提', '团购', '快递')
const fittings = optionsOf('冷柜', '烤箱', '电子秤')

/**
 * The keys must match the `name` of an `Item` or `List`. `contacts` starts with one empty object
 * so that a phone row is there from the beginning. Clearing the form through `resetFields` brings
 * back these values, not an empty form.
 */
const initialValues = {ranges: ['生鲜'], tills: 0, delivery: '每天', radius: 3, contacts: [{}]}
/**
 * The anchors make the pattern cover the whole input: a 1 and exactly ten more digits.
 * '13800138000' passes, while '1380013800' has only ten digits and fails.
 */
const phoneRules = [
  {required: true, message: '请输入手机号码'},
  {pattern: /^1\d{10}$/, message: '手机号码是以 1 开头的 11 位数字'},
]

export default function KitForm() {
  const [form] = TamoForm.useForm()
  // Separate from `form`: the instance validates and resets, while this handle provides
  // `scrollToError`.
  const handle = useRef<TamoFormHandle>(null)
  // The scroll view belongs to this page and not to the form, so `submit` has to pass it along for
  // the form to move it.
  const page = useRef<ScrollView>(null)
  // The failure handler is the second argument of `then`, so it receives only a rejected
  // validation and not an error thrown while showing the toast.
  const submit = () =>
    form.validateFields().then(
      ({name}) => TamoToast.show(`“${name}”填写无误`),
      failure => handle.current?.scrollToError(failure, page),
    )

  // The invoice title is rendered by an `Item` that depends on `invoiced`, so it appears and
  // disappears with the switch; `preserve={false}` drops its value once it is gone. The delivery
  // item binds to `selectKey` because the control's `value` prop already carries the tab options.
  // In the contact list `name` is the row's index: the first row has 0 and is labelled '手机号码 1'.
  // The delete button is offered only when more than one row is left, so the last contact can't be
  // removed. The footer sits outside the scroll view and stays in view.
  return (
    <PageWrapper title="长表单" theme="light-content">
      <ThemeSwitch />
      <ScrollView ref={page} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <TamoForm ref={handle} form={form} initialValues={initialValues}>
          <Group name="门店">
            <Item name="name" label="门店名称" required>
              <TamoInput placeholder="请输入门店名称" />
            </Item>
            <Item name="kind" label="门店类型" required>
              <TamoDropdownList options={kinds} placeholder="请选择类型" style={styles.dropdown} />
            </Item>
            <Item name="region" label="所属大区">
              <TamoDropdownList options={regions} placeholder="请选择大区" style={styles.dropdown} showSearch />
            </Item>
            <Item name="ranges" label="经营范围">
              <TamoDropdownList options={ranges} placeholder="经营范围" style={styles.dropdown} isMultiSelect />
            </Item>
            <Item name="area" label="面积" addonAfter="㎡" tooltip="只算营业区域，不含仓库、办公室和员工休息区。">
              <TamoInput placeholder="请输入面积" keyboardType="numeric" />
            </Item>
            <Item name="tills" label="自助收银机的台数" divider={false}>
              <TamoNumberInputPro min={0} max={20} backgroundColor={TOKEN.low_bg} />
            </Item>
          </Group>
          <Group name="配送与结算">
            <Item name="delivery" label="配送频次" valuePropName="selectKey">
              <TamoSegmentedControl value={deliveries} tabStyle={styles.segment} />
            </Item>
            <Item name="invoiced" label="需要发票">
              <TamoSwitch aria-label="需要发票" />
            </Item>
            <Item dependencies={['invoiced']}>
              {({getFieldValue}) =>
                getFieldValue('invoiced') ? (
                  <Item name="invoiceTitle" label="发票抬头" required preserve={false}>
                    <TamoInput placeholder="请输入发票抬头" />
                  </Item>
                ) : null
              }
            </Item>
            <Item name="payment" label="结算方式" layout="vertical" required>
              <TamoSelector option={payments} />
            </Item>
            <Item name="services" label="到店服务" layout="vertical">
              <TamoSelectorNew mode="multiple" options={services} showActionButtons={false} style={styles.flush} />
            </Item>
            <Item name="fittings" label="设备" layout="vertical">
              <TamoCheckbox.Group options={fittings} direction="horizontal" />
            </Item>
            <Item name="radius" layout="vertical" divider={false}>
              <TamoSlider title="配送半径" max={10} renderTitle={([, far]) => `${far} 公里`} />
            </Item>
          </Group>
          <Group name="联系人">
            <List name="contacts">
              {(contacts, {add, remove}) => (
                <>
                  {contacts.map(({key, name}) => (
                    <Item
                      key={key}
                      name={[name, 'phone']}
                      label={`手机号码 ${name + 1}`}
                      required
                      rules={phoneRules}
                      addonAfter={
                        contacts.length > 1 && (
                          <TamoButton size="s" onPress={once(() => atFirstTap(() => remove(name)))}>
                            删除
                          </TamoButton>
                        )
                      }
                    >
                      <TamoInput placeholder="11 位数字" keyboardType="phone-pad" />
                    </Item>
                  ))}
                  <TamoButton type="ghost" style={styles.add} onPress={() => add({})}>
                    添加联系人
                  </TamoButton>
                </>
              )}
            </List>
          </Group>
          <Group name="其他">
            <Item name="remark" label="备注" layout="vertical">
              <TamoTextArea rows={2} placeholder="最多 200 字" />
            </Item>
            <Item label="开店须知" arrow onClick={() => TamoToast.show('开业前 15 天提交，3 个工作日内答复')} />
            <Item
              name="agreed"
              layout="vertical"
              divider={false}
              rules={[
                {
                  required: true,
                  // An unticked box may hold `false`, which counts as a present value and would
                  // satisfy `required`. Turning it into undefined makes the rule fail until the
                  // box is ticked; `true` passes through unchanged.
                  transform: agreed => agreed || undefined,
                  type: 'boolean',
                  message: '请先确认信息属实',
                },
              ]}
            >
              <TamoCheckbox label="以上信息属实" />
            </Item>
          </Group>
        </TamoForm>
      </ScrollView>
      <TamoButtonGroup
        style={styles.footer}
        cancelConfig={{content: '清空'}}
        oKConfig={{content: '提交', accessibilityLabel: '提交'}}
        onCancel={() => form.resetFields()}
        onOk={submit}
      />
    </PageWrapper>
  )
}

/**
 * A titled white card around a set of items. It adds no form logic, so the items inside still
 * belong to the form around it. Being a `const` below the component is fine, because it is read
 * only when the page renders.
 */
const Group = ({name, children}: {name: string; children: ReactNode}) => (
  <View style={styles.group}>
    <TamoText semiBold font_size_4 style={styles.groupName}>
      {name}
    </TamoText>
    {children}
  </View>
)

/**
 * `gap` spaces the groups, so a group needs no outer margin of its own.
 */
const styles = StyleSheet.create({
  page: {padding: TOKEN.space_3, gap: TOKEN.space_3},
  group: {paddingHorizontal: TOKEN.space_1, borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff'},
  groupName: {margin: TOKEN.space_3, marginBottom: 0},
  dropdown: {height: 26},
  segment: {paddingHorizontal: 0},
  flush: {padding: 0},
  add: {margin: TOKEN.space_3},
  footer: {paddingVertical: TOKEN.space_2, backgroundColor: '#fff'},
})
