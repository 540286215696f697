/*
 * Types into the bar and clears it, then checks which handler heard of it and what the field
 * shows.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoSearch} from '.'

const shown = () => (screen.getByPlaceholderText('请输入内容') as HTMLInputElement).value
const type = (value: string) => fireEvent.change(screen.getByPlaceholderText('请输入内容'), {target: {value}})

test('edits are reported, a new value from outside is not', () => {
  const onChange = vi.fn()
  // An empty placeholder falls back to the default text, by which `shown` and `type` find the
  // field.
  const {rerender} = render(<TamoSearch placeholder="" onChange={onChange} />)
  expect(screen.queryByLabelText('清除')).toBeNull()
  type('牛奶')
  expect(shown()).toBe('牛奶')
  fireEvent.click(screen.getByLabelText('清除'))
  expect(shown()).toBe('')
  rerender(<TamoSearch onChange={onChange} inputConfig={{value: '面包'}} />)
  expect(shown()).toBe('面包')
  expect(onChange.mock.calls).toEqual([['牛奶'], ['']])
})

test('a change handler of the field takes the place of that of the bar', () => {
  const onChange = vi.fn()
  const own = vi.fn()
  render(<TamoSearch onChange={onChange} inputConfig={{onChange: own}} />)
  type('牛奶')
  expect(own).toHaveBeenCalledWith('牛奶')
  expect(onChange).not.toHaveBeenCalled()
  // The field's own handler stored nothing, so the field goes back to the held text, which is
  // still empty.
  expect(shown()).toBe('')
})
