/*
 * Drives the form through drawn rows and controls, then compares what the form holds or the page
 * shows. `show` makes a form instance, draws the children beside a `FloatingHost`, and hands the
 * instance back; tests that exchange the children later render by themselves. `Subscribed` plays a
 * slow or lasting source, such as a scanner or an upload: it keeps the first `onChange` it was
 * given, and the test reports through that one later.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, renderHook, screen, waitFor} from '@testing-library/react'
import {createRef, Fragment, memo, type ReactNode, useState} from 'react'
import {Text, View} from 'react-native'
import {expect, onTestFinished, test, vi} from 'vitest'
import {TamoDateRangePicker} from '../date-picker'
import {TamoDropdownList} from '../dropdown'
import {TamoInput} from '../input'
import {TamoModal} from '../modal'
import {TamoNumberInputPro} from '../number-input'
import {TamoPopup} from '../popup'
import {TamoSelector} from '../selector'
import {TamoSwitch} from '../switch'
import {type FormInstance, type FormItemProps, TamoForm, type TamoFormHandle, type TamoFormProps} from '.'

const {Item, List} = TamoForm
const options = ['甲', '乙'].map(label => ({label, value: label}))

/**
 * `props` come after `form`, so a test may pass `form: undefined` to draw without one. The
 * returned instance is then not the one in use.
 */
function show(children: TamoFormProps['children'], props?: TamoFormProps) {
  const [form] = renderHook(() => TamoForm.useForm()).result.current
  render(
    <>
      <TamoForm form={form} {...props}>
        {children}
      </TamoForm>
      <FloatingHost />
    </>,
  )
  return form
}
const input = (props: FormItemProps) => (
  <Item name="name" label="名称" {...props}>
    <TamoInput />
  </Item>
)
/**
 * A wrong field makes `validateFields` reject. That is swallowed here, since the tests look at the
 * messages.
 */
const validate = (form: FormInstance) => act(() => form.validateFields().catch(() => {}))
/**
 * `getByRole` throws unless exactly one textbox is drawn, so this suits forms with a single text
 * field.
 */
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), {target: {value}})
/**
 * Waits 20 ms of real time for pending checks to finish. Under fake timers it would hang unless
 * they are advanced.
 */
const settle = () => act(() => new Promise(done => setTimeout(done, 20)))
/**
 * `findByText` waits for the text to appear, which matters for what stands in a popup that is
 * still opening.
 */
const press = async (text: string) => fireEvent.click(await screen.findByText(text))

// `textContent` joins mark, label and message without gaps. A label that is an element cannot be
// put into the message, so that case ends after "请输入/选择". Empty `rules` keep the mark but bring no
// message, and `noStyle` leaves just the input, which has no text content.
test.each<[FormItemProps, string]>([
  [{}, '*名称请输入/选择名称'],
  [{label: <Text>名称</Text>}, '*名称请输入/选择'],
  [{label: undefined}, '*请输入/选择'],
  [{rules: [{required: true, message: '缺少'}]}, '*名称缺少'],
  [{rules: []}, '*名称'],
  [{help: '照执照填'}, '*名称照执照填'],
  [{hasFeedback: false}, '*名称'],
  [{noStyle: true}, ''],
])('an empty required row, case %#', async (props, text) => {
  await validate(show(input({required: true, ...props})))
  expect(document.body.textContent).toBe(text)
})

test('a field is called what its row is, unless it has a name of its own', () => {
  show(
    <>
      {input({})}
      <Item name="code" label="编码">
        <TamoInput accessibilityLabel="统一编码" />
      </Item>
      <Item name="open" label="营业">
        <TamoSwitch />
      </Item>
    </>,
  )
  // The textboxes come in document order and the switch is appended, so the expected names follow
  // the rows.
  const names = [...screen.getAllByRole('textbox'), screen.getByRole('switch')].map(field => field.ariaLabel)
  expect(names).toEqual(['名称', '统一编码', '营业'])
})

type Report = (value: string) => void

/** Reports by the `onChange` of its first draw. */
function Subscribed({onChange, reports}: {onChange?: Report; reports: Report[]}) {
  // The initialiser runs once per mount, so handlers from later draws are never collected. Calling
  // `reports[0]` thus tests a handler that may be long out of date.
  useState(() => onChange && reports.push(onChange))
  return null
}

// Both readings of a code arrive before the next draw, and the second must be dropped. The owner
// then empties the field, after which the same code counts anew.
test('a field takes every code of a scanner that is subscribed once and reads each twice', () => {
  const reports: Report[] = []
  const taken: unknown[] = []
  const scanner = (
    <Item name="code">
      <Subscribed reports={reports} />
    </Item>
  )
  const form = show(scanner, {onValuesChange: ({code}) => taken.push(code)})
  const codes = ['690', '690', '691', '691', '690']
  for (const code of codes) {
    act(() => [code, code].forEach(reports[0]))
    act(() => form.setFieldValue('code', ''))
  }
  // Ten reports leave five entries, with "690" three times. The emptying adds none, because
  // `setFieldValue` does not call `onValuesChange`.
  expect(taken).toEqual(codes)
})

test('an upload goes to the field that it was made for, though its row has another name by now', () => {
  const uploads: Report[] = []
  const photo = (name: string) => (
    <Item name={name}>
      <Subscribed reports={uploads} />
    </Item>
  )
  const [form] = renderHook(() => TamoForm.useForm()).result.current
  const {rerender} = render(<TamoForm form={form}>{photo('front')}</TamoForm>)
  rerender(<TamoForm form={form}>{photo('back')}</TamoForm>)
  // A progress text comes first and the final name after it, both through the handler made for
  // "front".
  for (const report of ['50%', '1.png']) act(() => uploads[0](report))
  // `true` asks for the whole store. Without it "front" would be left out, since no row has that
  // name any more.
  expect(form.getFieldsValue(true)).toEqual({front: '1.png'})
})

test('an upload that fails after its field has gone puts back what was there', () => {
  const uploads: Report[] = []
  const photo = (
    <Item name="photo">
      <Subscribed reports={uploads} />
    </Item>
  )
  const [form] = renderHook(() => TamoForm.useForm()).result.current
  const {rerender} = render(<TamoForm {...{form, initialValues: {photo: 'old.png'}}}>{photo}</TamoForm>)
  act(() => uploads[0]('50%'))
  rerender(<TamoForm form={form}>{null}</TamoForm>)
  // This equals what the field held at its first draw. A handler that compared with that old value
  // would drop the report and leave "50%" in the store.
  act(() => uploads[0]('old.png'))
  expect(form.getFieldsValue(true)).toEqual({photo: 'old.png'})
})

/**
 * Takes nothing but its place, so `memo` skips it when the list is redrawn and the place is the
 * same.
 */
const Note = memo(({name}: {name: number}) => input({name: [name, 'note']}))

// The lines are keyed by place: of 0 and 1, removing the first line takes away the row at 1 and
// keeps the row at 0 with its old handler. What is typed there must land in the line that has
// moved up to 0.
test('a line that is drawn by its place still takes what is typed once one above it has gone', () => {
  const form = show(
    <List name="lines">
      {(lines, {remove}) => (
        <>
          <Text onPress={() => remove(0)}>删除</Text>
          {lines.map(({name}) => (
            <Note key={name} name={name} />
          ))}
        </>
      )}
    </List>,
    {initialValues: {lines: [{}, {}]}},
  )
  fireEvent.click(screen.getByText('删除'))
  type('缺货')
  expect(form.getFieldsValue(true)).toEqual({lines: [{note: '缺货'}]})
})

test.each([
  ['above it', 0, [{photo: '1.png'}, {id: 3}]],
  ['itself', 1, [{id: 1}, {id: 3}]],
])('an upload of a line goes to no other one when the line %s is removed meanwhile', (_, removed, lines) => {
  const uploads: Report[] = []
  const form = show(
    <List name="lines">
      {(lines, {remove}) =>
        lines.map(({key, name}) => (
          <View key={key}>
            <Text onPress={() => remove(name)}>删除</Text>
            <Item name={[name, 'photo']}>
              <Subscribed reports={uploads} />
            </Item>
          </View>
        ))
      }
    </List>,
    {initialValues: {lines: [{id: 1}, {}, {id: 3}]}},
  )
  fireEvent.click(screen.getAllByText('删除')[removed])
  // The lines mount in order, so `uploads[1]` is the handler of the middle line as it was before
  // the removal.
  for (const report of ['50%', '1.png']) act(() => uploads[1](report))
  expect(form.getFieldsValue(true)).toEqual({lines})
})

// The field is drawn with "1" and gets "12" and then "1" before it is drawn again. Comparing with
// the drawn value would take the last text for no change and leave "12".
test('a field holds the last of several texts that a busy phone hands over at once, be it the drawn one', () => {
  const form = show(input({initialValue: '1'}))
  allAtOnce(() => ['12', '1'].forEach(type))
  expect(form.getFieldValue('name')).toBe('1')
})

// Zero is a value that a control must show, so it passes unchanged, while false, null and
// undefined become an empty text.
test.each([
  [0, 0],
  [false, ''],
  [null, ''],
  [undefined, ''],
])('%s reaches the control as "%s"', (held, given) => {
  // A spy in place of a control: the props of its last draw are the first argument of its last
  // call.
  const Control = vi.fn((_: object): ReactNode => null)
  show(
    <Item name="count" valuePropName="amount">
      <Control />
    </Item>,
    {initialValues: {count: held}},
  )
  expect(Control.mock.lastCall?.[0]).toMatchObject({id: 'count', amount: given})
})

// What a popup shows may be drawn elsewhere on the page, yet its fields must find their form and
// their list. The third case puts one container in another, so that the link has to hold through
// both.
test.each([
  ['popup', (open: boolean, rows: ReactNode) => <TamoPopup visible={open}>{rows}</TamoPopup>],
  ['modal', (open: boolean, rows: ReactNode) => <TamoModal isVisible={open}>{rows}</TamoModal>],
  [
    'popup in a modal',
    (open: boolean, rows: ReactNode) => (
      <TamoModal isVisible={open}>
        <TamoPopup visible={open}>{rows}</TamoPopup>
      </TamoModal>
    ),
  ],
])('what stands in a %s belongs to the form around it, at every opening', async (_, draw) => {
  function Opening() {
    const [open, setOpen] = useState(false)
    return (
      <>
        <Text onPress={() => setOpen(!open)}>更多</Text>
        <List name="lines">
          {lines =>
            lines.map(({key, name}) => (
              <Fragment key={key}>{draw(open, input({name: [name, 'code'], required: true}))}</Fragment>
            ))
          }
        </List>
      </>
    )
  }
  const form = show(<Opening />, {initialValues: {lines: [{code: '甲'}]}})
  // The first opening shows the initial "甲", which is emptied, checked and replaced by "乙". The
  // second must show "乙", although the textbox was gone in between.
  for (const held of ['甲', '乙']) {
    await press('更多')
    expect((await screen.findByRole<HTMLInputElement>('textbox')).value).toBe(held)
    type('')
    await validate(form)
    screen.getByText('请输入/选择名称')
    type('乙')
    expect(form.getFieldsValue()).toEqual({lines: [{code: '乙'}]})
    await press('更多')
    // Waits for the closing to end, or the next round could find the textbox of this one.
    await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull())
  }
})

test('a text is checked when its editing ends, not while it is typed', async () => {
  show(input({rules: [{min: 3, message: '太短'}]}))
  type('a')
  // Gives a check the time to report. Without the wait, the missing message would prove nothing.
  await settle()
  expect(screen.queryByText('太短')).toBeNull()
  fireEvent.blur(screen.getByRole('textbox'))
  await screen.findByText('太短')
})

// The held "甲" does not match the pattern, so picking it again must leave the message standing,
// while "乙" matches.
test('a new pick takes the message away, the same pick does not', async () => {
  const form = show(
    <Item name="kind" rules={[{pattern: /乙/, message: '不可选'}]}>
      <TamoSelector option={options} />
    </Item>,
    {initialValues: {kind: '甲'}},
  )
  await validate(form)
  await press('甲')
  screen.getByText('不可选')
  await press('乙')
  expect(screen.queryByText('不可选')).toBeNull()
})

// The picker makes `['YESTERDAY', '']` of the chip, and the field joins that range into
// "YESTERDAY~". The two functions share a name but run one after the other.
test('a field makes its value of the range that its picker tells, whatever that has made of the chip', async () => {
  const form = show(
    <Item name="days" getValueFromEvent={(range: string[]) => range.join('~')}>
      <TamoDateRangePicker getValueFromEvent={chip => [`${chip}`, '']} />
    </Item>,
  )
  await press('昨日')
  expect(form.getFieldValue('days')).toBe('YESTERDAY~')
})

// The typed 99 breaks the rule, but the control brings it down to its `max` of 20 on blur. A late
// result for 99 must not put a message beside the valid 20.
test('the check of a value that has been replaced meanwhile is not told', async () => {
  const form = show(
    <Item name="count" rules={[{type: 'number', max: 20, message: '太多'}]}>
      <TamoNumberInputPro max={20} />
    </Item>,
  )
  type('99')
  fireEvent.blur(screen.getByRole('textbox'))
  await settle()
  expect([form.getFieldValue('count'), screen.queryByText('太多')]).toEqual([20, null])
})

test('a field that is checked on every change keeps its pause between the checks', async () => {
  vi.useFakeTimers()
  // Registered before anything can fail, so the real timers come back for the next tests in any
  // case.
  onTestFinished(() => void vi.useRealTimers())
  const validator = vi.fn(async (_: unknown, _value: string) => {})
  show(input({validateTrigger: 'onChange', validateDebounce: 100, rules: [{validator}]}))
  // The texts come 90 ms apart, and each one starts the pause of 100 ms again. After 270 ms no
  // check has run; 10 ms more complete the pause after "abc", which is the one text checked.
  for (const text of ['a', 'ab', 'abc']) {
    type(text)
    await act(() => vi.advanceTimersByTimeAsync(90))
  }
  expect(validator).not.toHaveBeenCalled()
  await act(() => vi.advanceTimersByTimeAsync(10))
  expect(validator.mock.calls.map(([, value]) => value)).toEqual(['abc'])
})

test('a dependent item follows its own line of a list when the line above is removed', async () => {
  const form = show(
    <List name="lines">
      {(lines, {remove}) =>
        lines.map(({key, name}) => (
          <Item key={key} dependencies={[['lines', name, 'price']]}>
            {form => <Text onPress={() => remove(name)}>{form.getFieldValue(['lines', name, 'price'])}</Text>}
          </Item>
        ))
      }
    </List>,
    {initialValues: {lines: [{price: '1'}, {price: '2'}]}},
  )
  // A press on a price removes its line, so the line with price 2 moves up from 1 to 0.
  await press('1')
  act(() => form.setFieldValue(['lines', 0, 'price'], '3'))
  expect(document.body.textContent).toBe('3')
})

// The text of the page is exactly what the function returns: the label "无" and the mark for
// `required` are not drawn for such an item.
test('a dependent item gets the form and follows typed, filled-in and reset values', () => {
  const form = show(
    <>
      {input({noStyle: true})}
      <Item name="other" label="无" required dependencies={['name']}>
        {form => <Text>{form.getFieldValue('name') ?? '空'}</Text>}
      </Item>
    </>,
  )
  type('甲')
  expect(document.body.textContent).toBe('甲')
  act(() => form.setFieldsValue({name: '乙'}))
  expect(document.body.textContent).toBe('乙')
  // The field has no initial value, so the reset leaves it undefined and the function falls back
  // to "空".
  act(() => form.resetFields(['name']))
  expect(document.body.textContent).toBe('空')
})

// Typing into such a row must not add a key to the store, nor touch one that is there.
test("a row without a name leaves the form's values alone", () => {
  const form = show(input({name: undefined}), {initialValues: {kind: '甲'}})
  type('乙')
  expect(form.getFieldsValue(true)).toEqual({kind: '甲'})
})

test('a function child sees the initial values; without `form` neither it nor the handle reports any', async () => {
  const ref = createRef<TamoFormHandle>()
  const child = vi.fn((..._: unknown[]) => input({required: true, name: 'other'}))
  const form = show(child, {ref, initialValues: {name: '甲'}})
  expect([child.mock.lastCall, ref.current?.getFieldValue('name')]).toEqual([[{name: '甲'}, form], '甲'])

  // The same `ref` now gets the handle of this second form, which has no `form` behind it.
  show(child, {ref, form: undefined, initialValues: {name: '甲'}})
  expect([child.mock.lastCall, ref.current?.getFieldsValue()]).toEqual([[{}, undefined], {}])
  // It resolves although the required field is empty, because the handle does not reach the
  // fields.
  await expect(ref.current?.validateFields()).resolves.toBeUndefined()
})

test('"重置" of a dropdown resets its own field alone, also in a list, and tells it', async () => {
  const tell = vi.fn()
  const form = show(
    <List name="lines">
      {lines =>
        lines.map(({key, name}) => (
          <Item key={key} name={[name, 'kinds']}>
            <TamoDropdownList options={options} isMultiSelect />
          </Item>
        ))
      }
    </List>,
    {initialValues: {lines: [{}, {kinds: ['甲']}]}, onValuesChange: tell},
  )
  act(() => form.setFieldsValue({lines: [{kinds: ['甲']}, {kinds: ['乙']}]}))
  await press('乙')
  await press('重置')
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  const values = {lines: [{kinds: ['甲']}, {kinds: ['甲']}]}
  expect(form.getFieldsValue()).toEqual(values)
  // Exactly one call: neither `setFieldsValue` nor `resetFields` calls `onValuesChange`, so it is
  // the control that tells the new value.
  expect(tell.mock.calls).toEqual([[expect.anything(), values]])
})
