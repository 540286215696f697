import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {Breadcrumb} from '.'

test('paths add up along the routes, and begin anew after one that has none', () => {
  const {container} = render(
    <Breadcrumb
      separator="|"
      items={[{path: 'a'}, {type: 'separator', separator: ':'}, {path: 'b'}, {}, {type: 'separator'}, {path: 'c'}]}
      itemRender={(item, _, routes, paths) => `(${paths[routes.indexOf(item)]})`}
    />,
  )
  expect(container.textContent).toBe('(a):(a/b)|()|(c)')
})

test('the last entry leads nowhere, unless a separator follows it', () => {
  const onClick = vi.fn()
  const items = ['全国', '上海'].map(title => ({title, onClick}))
  const {rerender} = render(<Breadcrumb items={items} />)
  fireEvent.click(screen.getByText('上海'))
  expect(onClick).not.toHaveBeenCalled()
  rerender(<Breadcrumb items={[...items, {type: 'separator'}]} />)
  fireEvent.click(screen.getByText('上海'))
  expect(onClick.mock.calls).toEqual([[{}]])
})
