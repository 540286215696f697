/*
 * Feeds fetchRecord made-up answers through a stubbed fetch, and pins which become a record, which
 * undefined and which an error. No request leaves the machine.
 */
import {afterEach, expect, test, vi} from 'vitest'
import {fetchRecord} from './server'

afterEach(() => void vi.unstubAllGlobals())

// The 1.10 stands without quotes in the body, yet '1.10' is expected: JSON.parse alone would make
// it 1.1. The 404 with a HIT must throw, so the cache is looked for before a missing file is.
test.each([
  ['what is there', '{"app": {"prod": 1.10}}', {}, {app: {prod: '1.10'}}],
  ['a fresh answer of a content network', '{}', {headers: {age: '0', 'x-cache': 'MISS'}}, {}],
  ['what a content network has asked for anew', '{}', {headers: {'x-cache': 'RefreshHit from cloudfront'}}, {}],
  ['what Tencent Cloud has just fetched', '{}', {headers: {'x-cache-lookup': 'Hit From Inner Cluster'}}, {}],
  ['what object storage lacks', '<Error/>', {status: 403}, undefined],
  ['a copy with an age', '{}', {headers: {age: '37'}}, 'comes from a cache'],
  [
    'a copy of a network that tells no age',
    '',
    {status: 404, headers: {'x-cache-status': 'HIT'}},
    'comes from a cache',
  ],
  ['a copy that Tencent Cloud holds', '{}', {headers: {'x-cache-lookup': 'Hit From Disktank'}}, 'comes from a cache'],
  ['a page in the place of a file', '<html>', {}, 'no JSON'],
  ['a broken server', '', {status: 502}, 'answers 502'],
])('%s', async (_, text, options, expected) => {
  vi.stubGlobal('fetch', async () => new Response(text, options))
  const reading = fetchRecord('https://store.example.com/version.json')
  // A string is part of the error's message; all else, undefined too, is the result itself.
  if (typeof expected === 'string') await expect(reading).rejects.toThrow(expected)
  else expect(await reading).toEqual(expected)
})
