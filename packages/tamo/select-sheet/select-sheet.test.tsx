import {FloatingHost} from '@tamo/theme/floating'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {expect, test} from 'vitest'
import {departments, TamoDepartmentPicker} from '../department-picker'
import {TamoFilter} from '../filter'
import {TamoForm} from '../form'
import {TamoRadioSelect} from '../radio-select'

const press = async (role: string, name: string) => fireEvent.click(await screen.findByRole(role, {name}))
const dialogs = (count: number) => waitFor(() => expect(screen.queryAllByRole('dialog')).toHaveLength(count))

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
  await dialogs(1)
  await press('button', '点击选择')
  await press('radio', '采购中心')
  await dialogs(1)
  await press('button', '确定')
  await dialogs(0)

  fireEvent.click(filter)
  await screen.findByRole('button', {name: '王建华'})
  await screen.findByRole('button', {name: '采购中心'})
})
