/*
 * Drives the select fields through opening, ticking, confirming and closing, alone and inside a
 * filter, and checks the names their buttons show. Popups come and go asynchronously, so `press`
 * waits for its target and `dialogs` waits for the number of open popups before the next step.
 */
import {FloatingHost} from '@tamo/theme/floating'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {expect, test} from 'vitest'
import {departments, TamoDepartmentPicker} from '../department-picker'
import {TamoFilter} from '../filter'
import {TamoForm} from '../form'
import {TamoRadioSelect} from '../radio-select'

/**
 * `findByRole` fails on two matches, so a name has to be unique among the accessible elements at
 * that moment.
 */
const press = async (role: string, name: string) => fireEvent.click(await screen.findByRole(role, {name}))
/**
 * `queryAllByRole` gives an empty list instead of throwing, so a count of 0 can be awaited too.
 */
const dialogs = (count: number) => waitFor(() => expect(screen.queryAllByRole('dialog')).toHaveLength(count))

// The people request echoes its keyword as the only option, so the name exists nowhere but in that
// one search result.
test('a filter that is opened again still names what was picked in it', async () => {
  render(
    <>
      <TamoFilter>
        <TamoForm.Item name="people">
          <TamoRadioSelect
            placeholder="同事"
            request={async ({keyword}) => ({data: [{id: keyword, label: keyword}]})}
          />
        </TamoForm.Item>
        <TamoForm.Item name="department" trigger="onOk">
          <TamoDepartmentPicker multiple={false} request={async () => ({code: 0, data: departments})} onOk={() => {}} />
        </TamoForm.Item>
      </TamoFilter>
      <FloatingHost />
    </>,
  )
  const filter = screen.getByRole('button')
  fireEvent.click(filter)
  await press('button', '同事')
  fireEvent.change(screen.getByPlaceholderText('请输入搜索内容'), {target: {value: '王建华'}})
  await press('checkbox', '王建华')
  await press('button', '确定（1）')
  // The dialog that is left is the filter's own; the people sheet has closed.
  await dialogs(1)
  await press('button', '点击选择')
  // A single choice closes its picker without a confirm button, which brings the count back to
  // one.
  await press('radio', '采购中心')
  await dialogs(1)
  // Names match in full, so this finds the filter's button and not one with a count such as
  // `确定（1）`.
  await press('button', '确定')
  await dialogs(0)

  // The controls are mounted anew here, so both names have to come from state that outlived the
  // first opening.
  fireEvent.click(filter)
  await screen.findByRole('button', {name: '王建华'})
  await screen.findByRole('button', {name: '采购中心'})
})

// One record is named by `label`, the other by `name`; each field has to read its own kind.
test('a field names what its value holds, though its ticks were taken out without "确定"', async () => {
  const data = [
    {id: 1, label: '王建华'},
    {id: 2, name: '采购中心'},
  ]
  render(
    <>
      <TamoRadioSelect value={[1]} dataSource={data} />
      <TamoDepartmentPicker value={[2]} request={async () => ({code: 0, data})} onOk={() => {}} />
      <FloatingHost />
    </>,
  )
  const [person, department] = screen.getAllByRole('button')
  for (const [field, name] of [
    [person, '王建华'],
    [department, '采购中心'],
  ] as const) {
    // The value holds this option, so the press on its checkbox takes the tick out. Closing leaves
    // `value` as it was, and the field has to go on naming it.
    fireEvent.click(field)
    await press('checkbox', name)
    await press('button', '关闭')
    expect(field.textContent).toBe(name)
  }
})

test('a field shows its placeholder while all of its children are absent', () => {
  const fields = (name: string) => {
    // For an empty name this is `['', false]`: a truthy array with nothing to show in it.
    const children = [name && <i key="name">{name}</i>, false]
    return (
      <>
        <TamoRadioSelect placeholder="同事">{children}</TamoRadioSelect>
        <TamoDepartmentPicker placeholder="部门" onOk={() => {}}>
          {children}
        </TamoDepartmentPicker>
      </>
    )
  }
  const shown = () => screen.getAllByRole('button').map(({textContent}) => textContent)
  const {rerender} = render(fields(''))
  expect(shown()).toEqual(['同事', '部门'])
  rerender(fields('王建华'))
  expect(shown()).toEqual(['王建华', '王建华'])
})
