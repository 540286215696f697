/*
 * Checks how a search word is put into the request's fields, and how SearchList goes on loading
 * when its local filter leaves nothing to show.
 */
import {ErpHttp} from '@tamo/core/requests'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {createRef} from 'react'
import {expect, test, vi} from 'vitest'
import {SearchList} from '.'
import {searchRecord} from './searching'

const clients = '/kms/qel.kms.client.choose.find'

// On the client address a full phone number of 11 digits moves to `phone` and empties `name`; one
// digit fewer and it stays a name. Another address gets no such split.
test.each([
  [clients, 'keyword', '13700000001', {keyword: '13700000001', name: '', phone: '13700000001'}],
  [clients, 'keyword', '1370000000', {keyword: '1370000000', name: '1370000000', phone: ''}],
  [clients, 'name', '13700000001', {name: '', phone: '13700000001'}],
  ['/other', 'word', '13700000001', {word: '13700000001', name: '13700000001', phone: ''}],
])('%s is searched under %s for %s by %j', (url, searchKey, keyword, fields) => {
  expect(searchRecord({url, searchKey, keyword}, 1)).toEqual({...fields, page_number: 1, page_size: 20})
})

test('pages that the local filter hides whole are passed, as far as the first page counted them', async () => {
  const post = vi.spyOn(ErpHttp, 'post').mockImplementation(async (_path, body) => {
    const {keyword, page_number} = body as {keyword: string; page_number: number}
    // Only page 0 of a search tells 3 pages; the later ones say 1, so the list has to keep the
    // first count.
    const total_pages = keyword && page_number === 0 ? 3 : 1
    return {code: 0, data: {total_pages, people: keyword ? [{name: null}, {name: '王'}] : []}}
  })
  const list = createRef<{getLists(): object[]}>()
  // `params` runs anew for each request: the first load takes 1, and pages 0 to 2 take 2 to 4.
  let calls = 0
  render(
    <SearchList<object, {people: object[]}>
      ref={list}
      filterLocalEnable
      params={() => ({call: ++calls})}
      setData={({data}) => data.people}
      onItemPress={() => {}}
    />,
  )
  const input = screen.getByPlaceholderText('搜索')
  fireEvent.change(input, {target: {value: ' 李娜 '}})
  fireEvent.keyDown(input, {key: 'Enter'})
  // Three pages of two people make 6: `getLists` also holds the rows that the filter hides.
  await waitFor(() => expect(list.current?.getLists()).toHaveLength(6))
  expect(post.mock.calls.slice(1).map(([, body]) => body)).toMatchObject(
    [0, 1, 2].map(page_number => ({keyword: '李娜', page_number, call: page_number + 2})),
  )
})
