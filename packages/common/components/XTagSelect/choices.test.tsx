import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {XCheckList} from '../XCheckList'
import {XItemSelect} from '../XItemSelect'
import {XToggleTab} from '../XToggleTab'
import {XTagSelect} from '.'

const field = [...'abc'].map((name, value) => ({name, value}))
const press = (name: string) => fireEvent.click(screen.getByText(name))
const chosen = () => Array.from(document.querySelectorAll('[aria-checked=true]'), node => node.textContent).join('')

test('chips show only what the caller gives, and report their place among all entries', () => {
  const onChange = vi.fn()
  const entries = [{value: 9}, ...field]
  const {rerender} = render(<XTagSelect isMultiple field={entries} value={[2, 0]} onChange={onChange} />)
  press('b')
  press('c')
  expect(chosen()).toBe('ac')
  expect(screen.getAllByRole('checkbox')).toHaveLength(3)
  rerender(<XTagSelect field={entries} value="1" onChange={onChange} />)
  expect(chosen()).toBe('b')
  press('b')
  expect(onChange.mock.calls).toEqual([
    [[2, 0, 1], 2],
    [[0], 3],
    [1, 2],
  ])
  rerender(<XTagSelect field={entries} value="" />)
  expect(chosen()).toBe('')
})

test('a check list keeps its presses until the parent draws it again', () => {
  const onChange = vi.fn()
  const list = (readonly = false) => (
    <XCheckList isMultiple readonly={readonly} field={field} colNames={['name']} onChange={onChange} />
  )
  const {rerender} = render(list())
  press('c')
  press('a')
  expect(chosen()).toBe('ac')
  rerender(list(true))
  press('b')
  expect(chosen()).toBe('')
  expect(onChange.mock.calls).toEqual([[[2]], [[2, 0]]])
})

test.each([
  ['XItemSelect', XItemSelect, [0, 'a', 0], 'c'],
  ['XToggleTab', XToggleTab, [0], 'a'],
] as const)('%s keeps a press; only the list follows a new value', (_, Control, report, afterNewValue) => {
  const onChange = vi.fn()
  const {rerender} = render(<Control field={field} value={1} onChange={onChange} />)
  expect(chosen()).toBe('b')
  press('a')
  rerender(<Control field={field} value={1} onChange={onChange} />)
  expect(chosen()).toBe('a')
  rerender(<Control field={field} value={2} onChange={onChange} />)
  expect(chosen()).toBe(afterNewValue)
  expect(onChange.mock.calls).toEqual([report])
})

test('a toggle whose entries come late begins with its value, and keeps a press while they load again', () => {
  const {rerender} = render(<XToggleTab value={2} />)
  rerender(<XToggleTab value={2} field={field} />)
  expect(chosen()).toBe('c')
  press('b')
  rerender(<XToggleTab value={2} field={[]} />)
  rerender(<XToggleTab value={2} field={field} />)
  expect(chosen()).toBe('b')
})
