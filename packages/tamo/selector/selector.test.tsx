/*
 * Presses the buttons and tiles by their text and compares what is shown as chosen with what was
 * reported. The two selectors differ in one point that the tests pin down: a value that is taken
 * away clears the buttons but not the tiles.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoSelector, TamoSelectorNew} from '.'

const options = [...'ABC'].map(label => ({label, value: label}))
const press = (...texts: string[]) => {
  for (const text of texts) fireEvent.click(screen.getByText(text))
}
/**
 * In document order, for radios and checkboxes alike.
 */
const chosen = () => [...document.querySelectorAll('[aria-checked=true]')].map(node => node.textContent)

test('buttons: a press counts at once and never clears; the value takes over only when it changes', () => {
  const onChange = vi.fn()
  const grid = (value?: string) => <TamoSelector option={options} value={value} onChange={onChange} />
  const {rerender} = render(grid('A'))
  press('B', 'B')
  // The same value again is no change, so "B" stays.
  rerender(grid('A'))
  expect([chosen(), onChange.mock.calls]).toEqual([['B'], [['B'], ['B']]])
  rerender(grid())
  expect(chosen()).toEqual([])
})

// Each row holds the props, the presses and the choices reported in turn. In the third, C is
// refused while A and B fill the limit, so five presses make four reports.
test.each<[object, string[], unknown[]]>([
  [{}, ['A', 'A'], ['A', undefined]],
  [{allowClear: false}, ['A', 'A', '重置'], ['A', 'A', undefined]],
  [{mode: 'multiple', maxSelection: 2}, [...'ABCAC'], [['A'], ['A', 'B'], ['B'], ['B', 'C']]],
  [{mode: 'multiple', allowClear: false, value: 'C'}, ['A', 'A'], [['A'], ['A']]],
  [{mode: 'multiple', disabled: true, defaultValue: ['B']}, ['A', '重置'], [[]]],
])('tiles with %o', (props, presses, reports) => {
  const onChange = vi.fn()
  const onConfirm = vi.fn()
  render(<TamoSelectorNew options={options} {...props} onChange={onChange} onConfirm={onConfirm} />)
  press(...presses, '确定')
  expect(onChange.mock.calls.map(([selection]) => selection)).toEqual(reports)
  // Confirming hands over the last reported choice, once.
  expect(onConfirm.mock.calls).toEqual([[reports.at(-1)]])
})

test('tiles follow a new value, but keep their choice when it is taken away', () => {
  const {rerender} = render(<TamoSelectorNew options={options} value="A" />)
  rerender(<TamoSelectorNew options={options} value="B" />)
  rerender(<TamoSelectorNew options={options} />)
  expect(chosen()).toEqual(['B'])
})
