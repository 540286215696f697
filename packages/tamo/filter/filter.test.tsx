/*
 * Drives the filters through the rendered page, as a person would, and checks what their form
 * holds. Each test mounts a filter next to the host that its panel is drawn in, mostly with a form
 * made outside so that it can be read while the panel is closed. `open` has to finish before
 * `panel`, `press` or `type` can find anything, and `closed` is awaited before the panel is opened
 * again.
 */
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, renderHook, screen, waitFor, within} from '@testing-library/react'
import {type ReactNode, useEffect, useState} from 'react'
import {afterEach, expect, test, vi} from 'vitest'
import {TamoForm} from '../form'
import {TamoInput} from '../input'
import {TamoFilter, TamoFilterDatePick, TamoFilterTemplate} from '.'

const newForm = () => renderHook(() => TamoForm.useForm()).result.current[0]
/**
 * The panel is looked up on the whole screen, since the host draws it outside the filter's own
 * elements.
 */
const show = (filter: ReactNode) =>
  render(
    <>
      {filter}
      <FloatingHost />
    </>,
  )
/**
 * The filter stands before the host, so its trigger is the first button even while the panel shows
 * buttons of its own.
 */
const trigger = () => screen.getAllByRole('button')[0]
const panel = () => within(screen.getByRole('dialog'))
const press = (text: string) => fireEvent.click(panel().getByText(text))
const type = (placeholder: string, value: string) =>
  fireEvent.change(panel().getByPlaceholderText(placeholder), {target: {value}})
const closed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
async function open() {
  fireEvent.click(trigger())
  await screen.findByRole('dialog')
}
const Field = ({name}: {name: string}) => (
  <TamoForm.Item name={name} label={name}>
    <TamoInput placeholder={name} />
  </TamoForm.Item>
)

// Runs after a failed test too, so the faked date of the last test cannot leak into another.
afterEach(() => void vi.useRealTimers())

// `getFieldsValue` without arguments tells registered fields only. Four keys without `foreign`
// thus prove that the fields are registered although the panel was never drawn. Two of the four
// values count as filled.
test('a filter that was never opened tells and counts the values of its fields', () => {
  const form = newForm()
  const values = {zero: 0, empty: '', list: [], nothing: null}
  show(
    <TamoFilter formProps={{form, initialValues: {...values, foreign: 1}}}>
      {Object.keys(values).map(name => (
        <Field key={name} name={name} />
      ))}
    </TamoFilter>,
  )
  expect(form.getFieldsValue()).toEqual(values)
  expect(trigger().textContent).toBe('筛选2')
})

// `price` is one key with two fields, so a count by top-level keys would read 1 where 2 is
// expected. It also shows that a 0 counts as a value. With nothing filled in, the trigger has no
// digit at all.
test.each([
  [{}, undefined],
  [{price: {min: 0, max: 9}}, '2'],
])('fields that are named by a path count one by one: %j reads %j', (initialValues, count) => {
  show(
    <TamoFilter formProps={{initialValues}}>
      <TamoForm.Item name={['price', 'min']} />
      <TamoForm.Item name={['price', 'max']} />
    </TamoFilter>,
  )
  expect(trigger().textContent?.match(/\d+/)?.[0]).toBe(count)
})

// `unit` is mounted only through the `addonAfter` of `weight`. If the closed filter left addons
// out, its key would be missing here.
test('a closed filter also keeps a field that stands in the row of another', () => {
  const form = newForm()
  show(
    <TamoFilter formProps={{form, initialValues: {weight: '5', unit: '千克'}}}>
      <TamoForm.Item name="weight" addonAfter={<Field name="unit" />}>
        <TamoInput />
      </TamoForm.Item>
    </TamoFilter>,
  )
  expect(form.getFieldsValue()).toEqual({weight: '5', unit: '千克'})
})

test('values outlast the panel without a gap; "重置" brings back the initial ones and leaves it open', async () => {
  const form = newForm()
  const calls: string[] = []
  const note = (name: string) => () => calls.push(`${name} ${form.getFieldValue('code')}`)
  // Records `brand` from its first real value on, an undefined one included. Had the value dropped
  // out for one render while the panel opened or closed, the set would hold a second entry.
  const watched = new Set()
  function Owner() {
    const brand = TamoForm.useWatch('brand', form)
    if (watched.size || brand) watched.add(brand)
    return (
      <TamoFilter
        formProps={{form, initialValues: {brand: '青禾'}}}
        buttonGroupProps={{
          onOk: note('ok'),
          oKConfig: {onPress: note('okPress')},
          onCancel: note('cancel'),
          cancelConfig: {onPress: note('cancelPress')},
        }}
      >
        <Field name="brand" />
        <Field name="code" />
      </TamoFilter>
    )
  }
  show(<Owner />)
  await open()
  type('code', '7')
  press('确定')
  await closed()
  expect(form.getFieldsValue()).toEqual({brand: '青禾', code: '7'})
  expect(trigger().textContent).toBe('筛选2')

  await open()
  press('重置')
  expect(panel().getByPlaceholderText<HTMLInputElement>('code').value).toBe('')
  expect(trigger().getAttribute('aria-expanded')).toBe('true')
  // The order matters as well: the group's handler runs before the one in the button's config, and
  // both cancel handlers already find the form reset, hence `undefined`.
  expect(calls).toEqual(['ok 7', 'okPress 7', 'cancel undefined', 'cancelPress undefined'])
  expect([...watched]).toEqual(['青禾'])
})

// Merging the initial record into the picked one when the panel mounts again would give `{id: 2,
// closed: true}`. The exact `{id: 2}` rules that out, and "重置" then brings the whole initial
// record back.
test.each([TamoFilter, TamoFilterTemplate])('a picked record takes nothing from the initial one (%#)', async Filter => {
  const form = newForm()
  show(<Filter formProps={{form, initialValues: {store: {id: 1, closed: true}}}} />)
  await open()
  act(() => form.setFieldValue('store', {id: 2}))
  press(Filter === TamoFilter ? '确定' : '保存模版')
  await closed()
  await open()
  expect(form.getFieldValue('store')).toEqual({id: 2})
  press('重置')
  expect(form.getFieldValue('store')).toEqual({id: 1, closed: true})
})

// Its fields may also come later than their panel.
function Late({children}: {children: ReactNode}) {
  // False on the first render and true after the effect, so the children mount one render later
  // than the panel around them.
  const [ready, setReady] = useState(false)
  useEffect(() => setReady(true), [])
  return ready && children
}

// The item's own `initialValue` must not refill the field each time it mounts, which happens on
// opening and on closing. The undefined `code` in the form's initial values must not hide the
// item's "7" either.
test.each([
  [TamoFilter, 'code'],
  [TamoFilter, ['price', 'min']],
  [TamoFilterTemplate, ['price', 'min']],
])('a field that was emptied stays so until "重置", although it has an initial value (%#)', async (Filter, name) => {
  const form = newForm()
  show(
    <Filter formProps={{form, initialValues: {code: undefined}}}>
      <Late>
        <TamoForm.Item name={name} initialValue="7">
          <TamoInput />
        </TamoForm.Item>
      </Late>
    </Filter>,
  )
  const ok = Filter === TamoFilter ? '确定' : '保存模版'
  // The second round starts after a reset, so its first check proves that "7" came back.
  for (const _ of [1, 2]) {
    await open()
    expect(form.getFieldValue(name)).toBe('7')
    act(() => form.setFieldValue(name, undefined))
    press(ok)
    await closed()
    await open()
    expect(form.getFieldValue(name)).toBeUndefined()
    press(ok)
    await closed()
    expect(form.getFieldValue(name)).toBeUndefined()
    await open()
    press('重置')
    press(ok)
    await closed()
  }
})

// The field `least` is there only while `kind` has a text. Both ways of unmounting are covered: by
// default the form keeps the value of a field that goes, with `preserve: false` it drops it.
test.each([{}, {preserve: false}])('a field that a choice brings begins with its initial value, %j', async props => {
  const form = newForm()
  show(
    <TamoFilter formProps={{form, initialValues: {kind: '', least: undefined}}}>
      <Field name="kind" />
      <TamoForm.Item dependencies={['kind']}>
        {() =>
          form.getFieldValue('kind') && (
            <TamoForm.Item name="least" initialValue="7" {...props}>
              <TamoInput />
            </TamoForm.Item>
          )
        }
      </TamoForm.Item>
    </TamoFilter>,
  )
  for (const _ of [1, 2]) {
    await open()
    type('kind', '散装')
    expect(form.getFieldValue('least')).toBe('7')
    type('kind', '')
    press('确定')
    await closed()
  }

  // Here the field is emptied by hand before it goes. The reset happens while it is absent, and it
  // must still begin with "7" when it returns.
  await open()
  type('kind', '散装')
  act(() => form.setFieldValue('least', undefined))
  type('kind', '')
  press('确定')
  await closed()
  await open()
  press('重置')
  type('kind', '散装')
  expect(form.getFieldValue('least')).toBe('7')
})

// An empty text is neither a range to print nor a kind to mark, so the placeholder shows and no
// chip is checked.
test('a date filter that holds an empty text is empty', async () => {
  show(<TamoFilterDatePick name="days" initialValues={{days: ''}} />)
  await open()
  expect(trigger().textContent).toContain('创建时间')
  expect(panel().queryByRole('radio', {checked: true})).toBeNull()
})

// `title` replaces the default key of the name, while the checkbox keeps `is_default`. The handler
// reads the form itself, as it is given no values.
test('a template is read from its form at "保存模版", under the names that its owner chose', async () => {
  const form = newForm()
  const saved = vi.fn()
  show(
    <TamoFilterTemplate
      formProps={{form}}
      templateNameProps={{name: 'title'}}
      buttonGroupProps={{onOk: () => saved(form.getFieldsValue())}}
    >
      <Field name="brand" />
    </TamoFilterTemplate>,
  )
  await open()
  type('请输入模版名称', '早班')
  type('brand', '青禾')
  press('设为默认')
  press('保存模版')
  expect(saved.mock.calls).toEqual([[{title: '早班', is_default: true, brand: '青禾'}]])
  await closed()
})

test('the back button closes a template each time, and tells its owner', async () => {
  const onClose = vi.fn()
  show(<TamoFilterTemplate onClose={onClose} />)
  // The second round shows that the popup can be opened again after the back button, and that each
  // press tells the owner exactly once.
  for (const times of [1, 2]) {
    await open()
    act(() => void (window as unknown as {phone: {pressBack(): boolean}}).phone.pressBack())
    await closed()
    expect(onClose).toHaveBeenCalledTimes(times)
  }
})

test('the date filter shows its initial range, marks it by its kind, and reports chips of so many days', async () => {
  // Only `Date` is faked: the timers stay real because `findByRole` and `waitFor` poll with them.
  // Months count from 0, so this is 5 March 2025.
  vi.useFakeTimers({toFake: ['Date'], now: new Date(2025, 2, 5, 10)})
  const form = newForm()
  const onChange = vi.fn()
  show(
    <TamoFilterDatePick
      name="days"
      form={form}
      initialValues={{days: ['2024-01-02 00:00', '2024-01-09 23:59']}}
      format="YYYY-MM-DD HH:mm"
      customer
      customTimeOptions={[{label: '近7天', days: 7}]}
      onChange={onChange}
    />,
  )
  expect(trigger().textContent).toContain('2024/01/02~2024/01/09')
  await open()
  expect(panel().getByRole('radio', {checked: true}).textContent).toBe('2024-01-02~2024-01-09')
  // Seven days with today included run from 27 February to 5 March. The pick stays in the form
  // until "确定", which is why `onChange` is still silent after it.
  press('近7天')
  expect(onChange).not.toHaveBeenCalled()
  press('确定')
  expect(onChange.mock.calls).toEqual([[{days: ['2025-02-27 00:00', '2025-03-05 23:59']}]])
  expect(trigger().textContent).toContain('2025/02/27~2025/03/05')
})
