import {act, renderHook} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {useRequestOptions} from '.'

test('asks again only when the content of the parameters changes, and keeps the newest reply', async () => {
  const replies: ((options: string[]) => void)[] = []
  const request = vi.fn((_: object) => new Promise<string[]>(resolve => replies.push(resolve)))
  const {result, rerender} = renderHook(params => useRequestOptions(['起始'], params, request), {
    initialProps: {page: 0, _timestamp: 1},
  })
  rerender({page: 0, _timestamp: 1})
  expect(request).toHaveBeenCalledTimes(1)
  expect(result.current.options).toEqual(['起始'])

  rerender({page: 0, _timestamp: 2})
  expect(request).toHaveBeenLastCalledWith({page: 0, _timestamp: 2})
  const reply = ['新']
  await act(async () => replies[1](reply))
  await act(async () => replies[0](['旧']))
  expect(result.current.options).toEqual(reply)
  expect(result.current.options).not.toBe(reply)
})
