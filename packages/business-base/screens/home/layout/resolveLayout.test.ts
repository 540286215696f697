/*
 * Checks how resolveLayout combines the position's record, the account's record and the catalogue,
 * without a store or a service. The helpers build small records, some deliberately malformed, and
 * the results are compared with the catalogue's own entries. The last test ties the catalogue to
 * the components that draw it.
 */
import type {AccountDiyData, PageDiyRecord} from '@tamo/core/requests/endpoints'
import type {HomeModuleEntry} from '@tamo/core/stores'
import {expect, test} from 'vitest'
import {homeModuleRegistry} from '../host/homeModuleRegistry'
import {HomeModuleData} from './catalogue'
import {resolveLayout} from './resolveLayout'

/**
 * A string becomes an entry with only that key; anything else passes unchanged, so null and {} can
 * stand for broken entries.
 */
const entries = (...list: unknown[]) => list.map(key => (typeof key === 'string' ? {key} : key)) as HomeModuleEntry[]
const position = (shown: HomeModuleEntry[], offered = shown): PageDiyRecord => ({
  row_version: 7,
  value: {default: {data: shown}, self: {data: offered}},
})
const known = (key: string) => HomeModuleData().find(entry => entry.key === key)

// Versions are compared strictly: the text '7' is not the number 7, so that account gets the
// defaults. An empty list with the right version is a choice and stays empty.
test.each<[string, AccountDiyData | null, string[]]>([
  ['no record', null, ['globalNews', 'unknown', 'sdsRent']],
  ['a theme alone', {themeName: 'green', version: 7}, ['globalNews', 'unknown', 'sdsRent']],
  ['a saved list', {version: 7, data: entries('sdsRent', 'gone', null, {}, 'memberData')}, ['sdsRent', 'memberData']],
  ['an empty list', {version: 7, data: []}, []],
  ['another version', {version: '7', data: entries('memberData')}, ['globalNews', 'sdsRent']],
])('what is shown to an account with %s', (_, account, keys) => {
  const {customModule} = resolveLayout(position(entries('globalNews', null, 'unknown', 'sdsRent')), account)
  expect(customModule.map(({key}) => key)).toEqual(keys)
})

test("a record's fields win, but for its picture, a label that is none, and what is null", () => {
  const stored = entries(
    {key: 'sdsDevelopTop3', auth: null, bodyStyle: null},
    {key: 'sdsRent', label: '租金', image: 'https://old/rent.png'},
    {key: 'globalNews', label: {zh: '消息'}},
    {key: 'unknown', image: 'https://old/unknown.png'},
  )
  const expected = [
    known('sdsDevelopTop3'),
    {...known('sdsRent'), label: '租金'},
    known('globalNews'),
    {key: 'unknown', label: 'unknown'},
  ]
  const {customModule, internalDataSource} = resolveLayout(position(stored))
  expect(customModule).toEqual(expected)
  expect(internalDataSource).toEqual(expect.arrayContaining(expected))
  // Only 'unknown' adds to the catalogue's length; the other three merge into entries already
  // there.
  expect(internalDataSource).toHaveLength(HomeModuleData().length + 1)
  // The label '租金' must not have reached the shared catalogue entry.
  expect(known('sdsRent')?.label).toBe('租金概况')
})

test('every module of the catalogue can be drawn', () => {
  expect(HomeModuleData().filter(({key}) => !homeModuleRegistry.has(key))).toEqual([])
})
