import {fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {expect, test, vi} from 'vitest'
import {TamoNumberInputPro} from '.'

function open(bounds: {min?: number; max?: number}, held = (next?: number) => next) {
  const onChange = vi.fn()
  const Form = () => {
    const [value, setValue] = useState<number | undefined>(5)
    const change = (next?: number) => {
      onChange(next)
      setValue(held(next))
    }
    return <TamoNumberInputPro value={value} onChange={change} {...bounds} />
  }
  render(<Form />)
  const field = screen.getByRole('textbox') as HTMLInputElement
  const type = (value: string) => {
    fireEvent.change(field, {target: {value}})
    return field.value
  }
  return {onChange, field, type}
}

test('typing reports numbers, held to a limit at once unless they may be on their way to it', () => {
  const {onChange, field, type} = open({min: 2, max: 10})
  expect(['', '-', '1.', '1.x', '12', '1'].map(type)).toEqual(['', '-', '1.', '1.', '10', '1'])
  expect(onChange.mock.calls).toEqual([[undefined], [1], [10], [1]])
  fireEvent.blur(field)
  expect(field.value).toBe('2')
  fireEvent.click(screen.getByLabelText('减少'))
  expect(onChange.mock.calls.slice(4)).toEqual([[2]])
})

test("what is typed gives way to its owner's number", () => {
  const {type} = open({}, (next = 0) => Math.min(next, 10))
  expect(['12', '-', '-0.', '7.0', '70'].map(type)).toEqual(['10', '-', '-0.', '7.0', '10'])
})
