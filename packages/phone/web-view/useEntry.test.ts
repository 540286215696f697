import {runInNewContext} from 'node:vm'
import {renderHook} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {literal} from './origins'
import {useEntry} from './useEntry'

const origins = ['https://bi.example.com']
const injection = (token: string) => ({origins, before: `storage.token = ${literal(token)}`, after: ''})

test('a page opens by way of a document of its origin, which a new token leaves as it is', () => {
  const url = "https://BI.example.com/board?name=O'Neil</script>#/sales"
  const {result, rerender} = renderHook(useEntry, {initialProps: {url, injection: injection('</script>\u2028')}})
  const {entry} = result.current
  rerender({url, injection: injection('renewed')})
  expect(result.current.entry).toBe(entry)

  const page = {storage: {}, location: {origin: new URL(entry?.baseUrl ?? '').origin, replace: vi.fn()}}
  for (const script of new DOMParser().parseFromString(entry?.html ?? '', 'text/html').scripts)
    runInNewContext(script.text, page)
  expect(page.storage).toEqual({token: '</script>\u2028'})
  expect(page.location.replace.mock.calls).toEqual([[url]])
})

test.each([
  ['a foreign page', {url: 'https://bi.example.com.evil.example/'}],
  ['a request with headers', {url: 'https://bi.example.com/', native: {source: {uri: '', headers: {}}}}],
])('%s opens directly', (_, page) => {
  expect(renderHook(() => useEntry({...page, injection: injection('a')})).result.current.entry).toBeUndefined()
})

test('what is told of that document is told apart by any of its names, until the page is there', () => {
  const {result} = renderHook(() => useEntry({url: 'https://bi.example.com/', injection: injection('a')}))
  const told = ['about:blank', 'data:text/html,', 'https://bi.example.com/', 'about:blank'].map(url => ({url}))
  expect(told.map(result.current.isOfEntry)).toEqual([true, true, false, false])
})
