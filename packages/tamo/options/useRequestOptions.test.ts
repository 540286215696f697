/*
 * Drives `useRequestOptions` with requests whose replies the tests hold back, reject or malform,
 * and checks which options remain.
 */
import {act, renderHook, waitFor} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {useRequestOptions} from '.'

test('asks again only when the content of the parameters changes, and keeps the newest reply', async () => {
  const replies: ((options: string[]) => void)[] = []
  const request = vi.fn((_: object) => new Promise<string[]>(resolve => replies.push(resolve)))
  const {result, rerender} = renderHook(params => useRequestOptions(['起始'], params, request), {
    initialProps: {page: 0, _timestamp: 1},
  })
  // A new object with equal content must not cause a second request.
  rerender({page: 0, _timestamp: 1})
  expect(request).toHaveBeenCalledTimes(1)
  expect(result.current.options).toEqual(['起始'])

  rerender({page: 0, _timestamp: 2})
  expect(request).toHaveBeenLastCalledWith({page: 0, _timestamp: 2})
  const reply = ['新']
  await act(async () => replies[1](reply))
  // The older request is answered last, and its reply must not replace the newer one.
  await act(async () => replies[0](['旧']))
  await waitFor(() => expect(result.current.options).toEqual(reply))
  // The hook hands out a copy, so a request that returns the same list again still yields a new
  // one.
  expect(result.current.options).not.toBe(reply)
})

test('two controls with equal parameters keep to their own options, also when a later request fails', async () => {
  const stores = vi.fn(async () => ['南山店'])
  const {result, rerender} = renderHook(
    params => [useRequestOptions([], params, stores), useRequestOptions([], params, async () => ['牛奶'])],
    {initialProps: {page: 0}},
  )
  const loaded = [{options: ['南山店']}, {options: ['牛奶']}]
  await waitFor(() => expect(result.current).toMatchObject(loaded))
  stores.mockRejectedValue(new Error('no reply'))
  rerender({page: 1})
  // The expected options are already there, so `waitFor` would pass before the rejection had
  // arrived. A fixed pause gives it time to do harm.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)))
  expect(result.current).toMatchObject(loaded)
})

// A missing reply counts as an empty list and a null entry is dropped, but a record that is no
// list is thrown as an error and so shows as a failure.
test.each([
  [null, false],
  [undefined, false],
  [[null], false],
  [{code: 500, msg: '忙'}, true],
])('the reply %j has no options, and is a failure: %s', async (reply, failed) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const {result} = renderHook(() => useRequestOptions([], {}, async () => reply as null))
  await waitFor(() => expect(result.current.loading).toBe(false))
  expect([result.current.options, Boolean(result.current.failed)]).toEqual([[], failed])
})
