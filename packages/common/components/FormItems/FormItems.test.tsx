/*
 * Mounts form rows in a real react-hook-form and compares what the screen shows with what the form
 * holds. `inForm` puts the rows under a provider and hands back the form, which a test then reads
 * or resets from outside. Fields are found by role and spoken name, so the tests also need each
 * label to reach its input.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {FormProvider, type UseFormProps, type UseFormReturn, useForm} from 'react-hook-form'
import {View} from 'react-native'
import {expect, test, vi} from 'vitest'
import {FormSingleModel} from '../FormSingleModel'
import {Memo} from '../Memo'
import {FormItems} from '.'

function inForm(children: ReactNode, options?: UseFormProps) {
  // Set while `Form` renders. `render` finishes that before it returns, which the compiler can't
  // see, hence the `!`.
  let form!: UseFormReturn
  function Form() {
    form = useForm(options)
    return <FormProvider {...form}>{children}</FormProvider>
  }
  render(<Form />)
  return form
}

/**
 * `getByRole` throws on no match and on several, so each lookup is a check too.
 */
const input = (name: string) => screen.getByRole<HTMLInputElement>('textbox', {name})
const press = (role: string, name: string) => fireEvent.click(screen.getByRole(role, {name}))

test('a row writes its field before it tells, and is checked on leaving', async () => {
  // Returns what the form holds at the moment of the call. A row that told before it wrote would
  // return 0 below, not ''.
  const onChange = vi.fn(() => form.getValues('count'))
  const data = [{name: 'count', label: '数量', rules: {required: true}, onChange}]
  const form = inForm(<FormItems data={data} />, {mode: 'onBlur', defaultValues: {count: 0}})
  // A held 0 is a value and must not show as an empty field.
  expect(input('数量').value).toBe('0')
  await act(async () => fireEvent.change(input('数量'), {target: {value: ''}}))
  expect(onChange).toHaveReturnedWith('')
  // The required field is empty by now, but with `onBlur` the error has to wait for the blur.
  expect(input('数量').getAttribute('aria-invalid')).toBe('false')
  await act(async () => fireEvent.blur(input('数量')))
  expect(input('数量').getAttribute('aria-invalid')).toBe('true')
})

// The third case tries to get round the cover through `fieldProps` and must still show '***'. Each
// case lists only the properties it is about.
test.each([
  [{auth: false}, '42', {value: '***', readOnly: true}],
  [{auth: null as never}, '42', {value: '***', readOnly: true}],
  [{auth: false, fieldProps: {editable: true, value: '42'}}, '42', {value: '***', readOnly: true}],
  [{disabled: true}, '', {placeholder: '无', readOnly: true}],
  [{editable: false}, '42', {value: '42', readOnly: true}],
  [{}, null, {value: '', placeholder: '请输入', readOnly: false}],
])('a row with %o over %o', (props, cost, shown) => {
  const form = inForm(<FormItems data={[{name: 'cost', label: '成本', ...props}]} />, {defaultValues: {cost}})
  const {value, placeholder, readOnly} = input('成本')
  expect({value, placeholder, readOnly}).toMatchObject(shown)
  // The cover is for display only: the form keeps '42' under '***', so submitting doesn't lose the
  // real value.
  expect(form.getValues('cost')).toBe(cost)
})

test.each([false, true])('a line stands under all but the last visible row (panel: %s)', isNew => {
  // `d` is hidden, which makes `c` the last visible row. `b` brings the vertical layout into both
  // runs.
  const data = [{name: 'a', sortName: 'first'}, {name: 'b', mode: 'vertical'}, {name: 'c'}, {name: 'd', hidden: true}]
  inForm(<FormItems isNew={isNew} data={data} renderScrollable={(key, row) => <View testID={key}>{row}</View>} />)
  // The wrapper is drawn for a hidden row too, but has no child, which gives the null at the end.
  // `a` is found as 'first', since `sortName` goes before the name.
  const rules = ['first', 'b', 'c', 'd'].map(key => {
    const row = screen.getByTestId(key).firstElementChild
    return row && getComputedStyle(row).borderBottomWidth
  })
  expect(rules).toEqual(['0.5px', '0.5px', '0px', null])
})

// The first memo is 202 characters long with its two blanks and still valid, so the blanks at the
// ends don't count; 201 real ones fail.
test.each([
  [` ${'字'.repeat(200)} `, true],
  ['字'.repeat(201), false],
  [undefined, true],
])('a memo has 200 characters at most (%#)', async (memo, valid) => {
  const form = inForm(<Memo />, {defaultValues: {memo}})
  expect(await act(() => form.trigger())).toBe(valid)
})

test('only a confirmed option is written, and cancelling goes back to the last of them', () => {
  const data = ['箱', '提', '瓶'].map(unit => ({label: unit, value: unit}))
  // `item` only sets what is shown. The form itself holds nothing until the first confirmation,
  // hence the undefined of the first round.
  const form = inForm(<FormSingleModel name="unit" item={{unit: '提'}} data={data} />)
  for (const [shown, picked, button, written] of [
    ['提', '箱', '取消', undefined],
    ['提', '瓶', '确定', '瓶'],
    ['瓶', '箱', '取消', '瓶'],
  ] as const) {
    // Finding the button by its text also checks the round before: after the cancelled 箱 it must
    // still read 提.
    press('button', shown)
    // As a busy phone hands them over.
    allAtOnce(() => {
      press('radio', picked)
      press('button', button)
    })
    expect([form.getValues('unit'), form.getFieldState('unit').isDirty]).toEqual([written, Boolean(written)])
  }
  expect(screen.getByRole('button').textContent).toBe('瓶')
})

test('the choice is what the form holds, also once its record has come', () => {
  const data = ['箱', '瓶'].map(unit => ({label: unit, value: {unit}}))
  // This record and the option are equal but separate objects, so comparing them by identity would
  // find no choice.
  const form = inForm(<FormSingleModel name="line" data={data} />, {defaultValues: {line: {unit: '瓶'}}})
  expect(screen.getByRole('button').textContent).toBe('瓶')
  act(() => form.reset({line: {unit: '箱'}}))
  expect(screen.getByRole('button').textContent).toBe('箱')
  press('button', '箱')
  press('radio', '瓶')
  press('button', '确定')
  expect(screen.getByRole('button').textContent).toBe('瓶')
})

test('an option without a value empties the field, and only another one is unsaved work', () => {
  const data = [
    {label: '不限', value: undefined},
    {label: '直营', value: 2},
  ]
  const form = inForm(<FormSingleModel name="kind" item={{kind: 2}} data={data} />, {defaultValues: {kind: 2}})
  expect(form.formState.isDirty).toBe(false)
  // Makes the form's values differ from its defaults without marking it dirty. Confirming the same
  // option must then not ask for a dirty check, which would come upon the price.
  act(() => form.setValue('price', 0))
  press('button', '直营')
  press('button', '确定')
  expect(form.formState.isDirty).toBe(false)
  press('button', '直营')
  press('radio', '不限')
  press('button', '确定')
  expect(form.formState.isDirty).toBe(true)
  // The option whose value is undefined still counts as the choice, so its label is shown and not
  // a placeholder.
  expect([screen.getByRole('button').textContent, form.getValues('kind')]).toEqual(['不限', undefined])
})

test('a row is empty after a reset to nothing', () => {
  const form = inForm(<FormItems data={[{name: 'memo', label: '备注'}]} />, {defaultValues: {memo: '加急'}})
  // The form has no `memo` any more, and the input must not go on showing 加急.
  act(() => form.reset({}))
  expect(input('备注').value).toBe('')
})
