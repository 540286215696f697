/*
 * Draws a table of two rows and checks their text and what a press reports.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {XTable} from '.'

test('rows are numbered from 1, show a 0, tell their place from 0, and stay when the count of others is 0', () => {
  const onRow = vi.fn()
  const field = [{value: 'index'}, {value: 'name'}, {value: 'stock'}]
  // The second row has no stock, so that cell is blank. The 0 given as children is falsy and
  // leaves the list's rows standing.
  render(
    <XTable field={field} list={[{name: '奶', stock: 0}, {name: '茶'}]} onRow={onRow}>
      {0}
    </XTable>,
  )
  expect(screen.getAllByRole('button').map(row => row.textContent)).toEqual(['1奶0', '2茶'])
  fireEvent.click(screen.getByText('茶'))
  // '茶' is numbered 2 but stands at place 1.
  expect(onRow.mock.calls).toEqual([[1]])
})
