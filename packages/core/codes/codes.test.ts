/*
 * Gives the code readers what a scanner may hand over and compares their results. Trace codes are
 * encrypted here with the key and vector that the reader itself uses, so a case runs through the
 * address check, the query, the decryption and the JSON.
 */
import {createCipheriv} from 'node:crypto'
import {expect, test} from 'vitest'
import {getObj, handleCode, IV_KEY, SECRECT_SALT, TRACE_URL} from '.'
import {readTraceCode} from './trace'

function traceCode(payload: string | Uint8Array) {
  const cipher = createCipheriv('aes-256-cbc', SECRECT_SALT, IV_KEY)
  const info = Buffer.concat([cipher.update(payload), cipher.final()]).toString('base64')
  return `${TRACE_URL}?from=label&info=${encodeURIComponent(info)}`
}

// A code of 5 has no trim, which throws, so the label counts as unreadable and its bar_code isn't
// tried. The shortened trace code lacks part of its last 16-byte block and can't be deciphered.
test.each([
  ['plain code', '  6901234567892 ', '6901234567892'],
  ['label', '{"code": " A1 ", "bar_code": "B2"}', 'A1'],
  ['label without its first code', '{"code": "", "bar_code": "B2"}', 'B2'],
  ['label over several lines', '{"item_\r\ncode":\n"C3"}', 'C3'],
  ['label without any code', '{"name": "x"}', ''],
  ['label with a number as its code', '{"code": 5, "bar_code": "B2"}', ''],
  ['braces without JSON', '{A1}', ''],
  ['label with mangled quotes', '{âcodeâ:âA1â}', {code: 'A1'}],
  ['nothing', undefined, ''],
  ['trace code', traceCode('{"barCode":"6901234567892","storeId":"7"}'), '6901234567892'],
  ['trace code with an id only', traceCode('{"id":"12"}'), ''],
  ['trace code without content', `${TRACE_URL}?from=label`, ''],
  ['trace code cut short', traceCode('{"barCode":"6901234567892"}').slice(0, -12), ''],
  ['trace code with broken escapes', `${TRACE_URL}?info=%E0%A4%A`, ''],
])('%s', (_name, text, code) => {
  expect(handleCode(text)).toEqual(code)
})

test('a trace code hands on goods, store and Chinese text', () => {
  const payload = {id: 12, storeId: '杭州一店'}
  expect(readTraceCode(traceCode(JSON.stringify(payload)))).toEqual(payload)
  // 0xff occurs nowhere in UTF-8, so the decoding throws and the reader gives back nothing.
  expect(readTraceCode(traceCode(new Uint8Array([0x22, 0xff, 0x22])))).toBeUndefined()
})

test('the lenient reader splits at every separator and drops other characters', () => {
  expect(getObj('{a:1,b:2}')).toEqual({a: '1', b: '2'})
  expect(getObj('{a:1,}')).toEqual({a: '1', '': ''})
  // The second colon ends the value 12, which leaves 30 under an empty name.
  expect(getObj('{"重量": 12.5, t: 12:30}')).toEqual({重量: '125', t: '12', '': '30'})
})
