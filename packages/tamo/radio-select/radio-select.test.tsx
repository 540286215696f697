/*
 * Drives the select through its rendered sheet, and the paging hook on its own. The sheet tests
 * search and press by the visible labels and look at what `onChange` received. The hook test has
 * `find` play the server and walks through one sequence of load, search, failure, retry and
 * refresh, in which each step builds on the rows left by the one before.
 */
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, renderHook, screen, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {expect, test, vi} from 'vitest'
import {type RadioSelectPage, TamoRadioSelect} from '.'
import {useItemPages} from './useItemPages'

/**
 * The ids are the indexes, from 0 for Apple to 4 for fig.
 */
const items = ['Apple', 'apricot', 'pear', 'plum', 'fig'].map((label, id) => ({id, label}))

async function find({page, pageSize, keyword}: RadioSelectPage) {
  // Case counts here, unlike in the component. "p" finds all but fig, so the total is 4, and page
  // 1 of size 2 holds the ids 2 and 3.
  const found = items.filter(({label}) => label.includes(keyword))
  return {total: found.length, data: found.slice(page * pageSize, (page + 1) * pageSize)}
}

function open(field: ReactNode) {
  render(
    <>
      {field}
      <FloatingHost />
    </>,
  )
  // While the sheet is closed, the trigger is the only button.
  fireEvent.click(screen.getByRole('button'))
}
const press = async (role: string, name: string) => fireEvent.click(await screen.findByRole(role, {name}))
const search = (value: string) => fireEvent.change(screen.getByPlaceholderText('请输入搜索内容'), {target: {value}})

test('"全选" replaces earlier picks with what the search shows, and a second press leaves nothing', async () => {
  const onChange = vi.fn()
  open(<TamoRadioSelect dataSource={items} value={[2, 3, 4]} onChange={onChange} />)
  search('AP')
  await press('checkbox', '全选')
  // "AP" shows Apple and apricot. A count of 2 rather than 5 proves that the earlier picks are
  // gone.
  await screen.findByText('确定（2）')
  await screen.findByText('没有更多了')
  await press('checkbox', '全选')
  await press('button', '确定（0）')
  // A single call: neither press of "全选" reported anything.
  expect(onChange.mock.calls).toEqual([[[], []]])
})

test('a single choice reports the item itself and closes', async () => {
  const onChange = vi.fn()
  open(<TamoRadioSelect multiple={false} dataSource={items} onChange={onChange} />)
  await press('radio', 'Apple')
  expect(onChange.mock.calls).toEqual([[[0], items[0]]])
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
})

test('a failed page is asked for again, a failed refresh keeps the rows, and `current` counts only at first', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const request = vi.fn(find)
  // The `page` in `params` must lose to the hook's own, which starts at `current`.
  const {result} = renderHook(() => useItemPages({request, params: {page: 7}, pagination: {current: 1, pageSize: 2}}))
  // Takes one step, waits until nothing is loading, and returns the ids as one text with the page
  // that failed, if any.
  async function after(step: () => unknown) {
    await act(async () => {
      step()
      await new Promise(resolve => setTimeout(resolve, 10))
    })
    await waitFor(() => expect(result.current.pages.loading).toBeUndefined())
    const {rows, failed} = result.current.pages
    return [rows.map(({id}) => id).join(''), failed?.page]
  }
  expect(await after(() => {})).toEqual(['23', undefined])
  // Being strict, this also proves that the first query has no `_timestamp` key, not even an
  // undefined one.
  expect(request.mock.calls).toStrictEqual([[{page: 1, pageSize: 2, keyword: ''}]])
  expect(await after(() => result.current.search('p'))).toEqual(['01', undefined])
  // A total without rows has to count as a failure; taken as an empty page, it would end the list
  // at two of four.
  request.mockResolvedValueOnce({total: 4} as never)
  expect(await after(result.current.pages.loadMore)).toEqual(['01', 'next'])
  expect(await after(result.current.pages.again)).toEqual(['0123', undefined])
  expect(result.current.pages.more).toBe(false)
  request.mockRejectedValueOnce(new Error('lost'))
  expect(await after(result.current.refresh)).toEqual(['0123', 'first'])
  // A refresh drops the keyword, goes back to page 0 and adds a timestamp, even though this one
  // failed.
  expect(request).toHaveBeenLastCalledWith({page: 0, pageSize: 2, keyword: '', _timestamp: expect.any(Number)})
})
