/*
 * Takes one mounted field from uncontrolled to controlled and back, so each step starts from the
 * text the last one left.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {TamoInput} from '.'

test('the field shows what its owner keeps, else what was typed, and nothing once the owner lets go', () => {
  const {rerender} = render(<TamoInput clearTrigger="always" clearable={undefined} defaultValue={null} />)
  const field = screen.getByRole('textbox') as HTMLInputElement
  const type = (value: string) => fireEvent.change(field, {target: {value}})

  expect(field.value).toBe('')
  type('自己的')
  expect(field.value).toBe('自己的')
  fireEvent.mouseDown(screen.getByLabelText('清除'))
  expect(field.value).toBe('')
  rerender(<TamoInput value="138" />)
  for (const _ of '123') {
    type('138x')
    expect(field.value).toBe('138')
  }
  // The typed '138x' is still held beneath the owner's '138'; it would surface here if letting go
  // of `value` didn't empty it.
  rerender(<TamoInput />)
  expect(field.value).toBe('')
})
