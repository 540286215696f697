import {fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {expect, test, vi} from 'vitest'
import {TamoNumberInputPro} from '.'

test('typing reports numbers, and leaving the field brings them within the bounds', () => {
  const onChange = vi.fn()
  const Form = () => {
    const [value, setValue] = useState<number | undefined>(5)
    const change = (next?: number) => {
      onChange(next)
      setValue(next)
    }
    return <TamoNumberInputPro value={value} onChange={change} max={10} />
  }
  render(<Form />)
  const field = screen.getByRole('textbox') as HTMLInputElement
  for (const value of ['', '-', '1.', '1.x', '12']) fireEvent.change(field, {target: {value}})
  expect(onChange.mock.calls).toEqual([[undefined], [1], [12]])
  fireEvent.blur(field)
  expect(field.value).toBe('10')
  fireEvent.click(screen.getByLabelText('增加'))
  expect(onChange).toHaveBeenLastCalledWith(10)
})
