import {expect, test} from 'vitest'
import {readStoreFile} from './reading'

test.each([
  ['{"a": {"prod": 1.10, "gray": 2.0, "ids": [101]}}', {a: {prod: '1.10', gray: '2.0', ids: [101]}}],
  ['{"note": "a \\" 1.10", "prod": "1.2.3"}', {note: 'a " 1.10', prod: '1.2.3'}],
  ['{"code": 500, "msg": "busy"}', undefined],
  ['{"a": {"pr', undefined],
  ['[]', undefined],
])('the file %s', (text, content) => {
  expect(readStoreFile(text)).toEqual(content)
})
