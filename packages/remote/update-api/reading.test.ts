/*
 * Pins down how store texts become records and how versions compare, through pairs of input and
 * expected result.
 */
import {expect, test} from 'vitest'
import {compareVersion, readStoreFile} from './reading'

test.each([
  ['{"a": {"prod": 1.10, "gray": 2.0, "ids": [101]}}', {a: {prod: '1.10', gray: '2.0', ids: [101]}}],
  ['{"note": "a \\" 1.10", "prod": "1.2.3"}', {note: 'a " 1.10', prod: '1.2.3'}],
  ['{"code": 500, "msg": "busy"}', undefined],
  ['{"a": {"pr', undefined],
  ['[]', undefined],
])('the file %s', (text, content) => {
  expect(readStoreFile(text)).toEqual(content)
})

// 2.x.1 counts as 2.0.1, so it is older than 2.0.2; null counts as 0.
test.each([
  ['3.10.0', '3.9.9', 1],
  ['3.2', '3.2.0', 0],
  ['2.x.1', '2.0.2', -1],
  ['1.0', null as never, 1],
])('%s against %s', (a, b, expected) => {
  expect(compareVersion(a, b)).toBe(expected)
})
