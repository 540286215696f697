/*
 * Tests collections of forms through rendered providers: filling, checking, reading errors, and
 * forms that leave. Each test that renders makes its own collection, hands it to a provider and
 * drives it from outside. Forms register in an effect, so filling has to wait until render is
 * done.
 */
import {act, render} from '@testing-library/react'
import {createRef, type ReactNode} from 'react'
import {useController, useFieldArray} from 'react-hook-form'
import {expect, test} from 'vitest'
import {getItemError, TamoFormConsumer, TamoFormProvider} from '.'
import {FormCollectionStore, type Forms} from './FormCollectionStore'

function Field() {
  useController({name: 'text', rules: {required: '必填', maxLength: {value: 3, message: '太长'}}})
  return null
}

const Form = ({name, children = <Field />}: {name: string; children?: ReactNode}) => (
  <TamoFormConsumer name={name}>{children}</TamoFormConsumer>
)

const collection = () => new FormCollectionStore().getFormCollections()

test('forms are filled, checked and read as one', async () => {
  const forms = collection()
  render(
    <TamoFormProvider forms={forms} defaultValue={{a: {text: '甲'}}}>
      <Form name="a" />
      <Form name="b" />
    </TamoFormProvider>,
  )
  const given = {text: '一二三四', rows: [1]}
  act(() => forms.setCollectionValue('a', given))
  // The caller's array grows after the filling; the form must hold a copy, still [1].
  given.rows.push(2)
  expect(forms.getCollectionValues().a.rows).toEqual([1])
  expect(await act(forms.triggerCollections)).toBe(false)
  // Form "a" holds four characters where 3 are allowed, and "b" is empty. Required messages are
  // left out unless the exclusion list is given as empty.
  expect([forms.getFieldsError(), forms.getFieldsError([])]).toEqual([['太长'], ['太长', '必填']])
  // Plain objects inherit "constructor", so a lookup by name must accept own keys only.
  expect([forms.getFieldError('a'), forms.getFieldError('constructor')]).toEqual([['太长'], []])
  expect(forms.getFieldsErrorsByErrorType(['required'])).toEqual(['必填'])

  // With no entry here, "a" falls back to its default 甲 and loses its rows.
  act(() => forms.setCollectionsValues({b: {text: '乙'}}))
  expect(forms.getCollectionValues()).toEqual({a: {text: '甲'}, b: {text: '乙'}})
  expect(await act(forms.triggerCollections)).toBe(true)
  expect(() => forms.deleteForm('c')).toThrow('FormStores are not have a form named as c')
})

test('a check right after filling knows the rules, and a field left out holds the default that it shows', async () => {
  const forms = collection()
  render(
    <TamoFormProvider forms={forms} defaultValue={{a: {text: '甲'}}}>
      <Form name="a" />
    </TamoFormProvider>,
  )
  // Nothing is drawn between the two calls, so the rules must outlive the reset for the check to
  // fail.
  const fillAndCheck = () => {
    forms.setCollectionValue('a', {text: ''})
    return forms.triggerCollections()
  }
  expect(await act(fillAndCheck)).toBe(false)
  act(() => forms.setCollectionValue('a', {id: 1}))
  expect(forms.getCollectionValues()).toEqual({a: {id: 1, text: '甲'}})
})

test("a field's own default stays in the values, whatever was filled in", () => {
  const forms = collection()
  function Unit() {
    useController({name: 'unit', defaultValue: '箱'})
    return null
  }
  render(
    <TamoFormProvider forms={forms}>
      <Form name="a">
        <Unit />
      </Form>
    </TamoFormProvider>,
  )
  // The third record has no unit: it must get the default 箱, not keep 个 from the second.
  for (const record of [{id: 1}, {id: 2, unit: '个'}, {id: 3}]) {
    act(() => forms.setCollectionValue('a', record))
    expect(forms.getCollectionValues()).toEqual({a: {unit: '箱', ...record}})
  }
})

test('the rules of a whole list are told', async () => {
  const forms = collection()
  function Rows() {
    useFieldArray({name: 'rows', rules: {required: '至少一行', minLength: {value: 2, message: '至少两行'}}})
    return null
  }
  render(
    <TamoFormProvider forms={forms}>
      <Form name="a">
        <Rows />
      </Form>
    </TamoFormProvider>,
  )
  const check = async (...rows: number[]) => {
    act(() => forms.setCollectionValue('a', {rows: rows.map(id => ({id}))}))
    const passed = await act(forms.triggerCollections)
    return [passed, forms.getFieldsError(), forms.getFieldsError([]), forms.getFieldsErrorsByErrorType(['required'])]
  }
  // The second round starts with two valid rows, so the list's errors must come back after having
  // gone.
  for (const _ of [1, 2]) {
    expect(await check()).toEqual([false, [], ['至少一行'], ['至少一行']])
    expect(await check(1)).toEqual([false, ['至少两行'], ['至少两行'], []])
    expect(await check(1, 2)).toEqual([true, [], [], []])
  }
})

// In the "a" case the second form takes over the name of the first, and must survive when the
// first unmounts.
test.each([
  ['b', ['b']],
  ['a', ['a']],
])('a form that leaves takes only itself out, of every provider; "%s" of another stays', async (other, left) => {
  const forms = collection()
  const outer = createRef<{getInstance(): Forms}>()
  const page = (withFirst: boolean) => (
    <TamoFormProvider ref={outer}>
      <TamoFormProvider forms={forms}>{withFirst && <Form name="a" />}</TamoFormProvider>
      <TamoFormProvider forms={forms}>{() => <Form name={other} />}</TamoFormProvider>
    </TamoFormProvider>
  )
  render(page(true)).rerender(page(false))
  expect([forms.getCurrentInstance(), outer.current?.getInstance() ?? {}].map(Object.keys)).toEqual([left, left])
  // The remaining form is empty and its text is required, so a failed check shows that it is still
  // reached.
  expect(await act(forms.triggerCollections)).toBe(false)
})

test('the rows of a list tell a message once, and never a missing field', () => {
  // The repeated row yields its message once and the undefined row nothing. 必填 stays out despite
  // the empty exclusion list, because rows are searched with the default one.
  const row = {code: {type: 'pattern', message: '格式不对'}, name: {type: 'required', message: '必填'}}
  expect(getItemError({rows: [row, undefined, row], nested: row}, [])).toEqual(['格式不对'])
})
