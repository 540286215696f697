/*
 * Checks the pure rules behind a version lookup: who counts as gray, which channel's version is
 * chosen and where an archive may come from. Nothing is mocked, as facts and build are passed in.
 */
import {expect, test} from 'vitest'
import {chooseVersion, isSafeSource, matchesRules} from './rules'

const person = {userId: 12, orgIds: [7, 9], storeId: 2001}

test.each([
  ['a member of the organisations', {orgIds: {value: [5, 9]}}, person, true],
  ['numbers are not texts', {orgIds: {type: 'includes', value: ['7', '9']}}, person, false],
  ['one person', {userId: {value: [12]}}, person, true],
  ['equal texts', {userId: {type: 'equals', value: '12'}}, person, true],
  ['a pattern anywhere in the joined list', {orgIds: {type: 'regex', value: '^7,9$'}}, person, true],
  ['every condition has to hold', {userId: {value: [12]}, storeId: {value: [1]}}, person, false],
  ['unknown kind of condition', {userId: {type: 'above', value: 1}}, person, false],
  ['unknown fact', {city: {type: 'regex', value: '.'}}, person, false],
  ['nobody signed in', {userId: {type: 'regex', value: '.*'}}, {}, false],
  ['no conditions', {}, {}, true],
])('gray rule: %s', (_, matches, facts, expected) => {
  // The rule for user -1 goes first and fits nobody here, so a true result also shows that later
  // rules are still tried.
  expect(matchesRules([{matches: {userId: {value: [-1]}}}, {matches}], facts)).toBe(expected)
})

test('a rule without conditions is for everybody, a broken pattern fails the test', () => {
  expect(matchesRules([{}], {})).toBe(true)
  expect(matchesRules([], person)).toBe(false)
  // The user id matters here: for a missing fact the condition is false before the pattern is
  // compiled.
  expect(() => matchesRules([{matches: {userId: {type: 'regex', value: '('}}}], person)).toThrow()
})

const table = {prod: 'A', 'prod-3.2.0': 'B', 'prod-gray': 'C'}
const withoutGray = {prod: 'A', 'prod-3.2.0': 'B'}

// Keys are tried from narrow to wide. Gray on prod asks prod-gray-3.2.0, prod-gray, then prod, so
// without gray entries it gets 'A' and not the 'B' of prod-3.2.0. A branch that ends in -gray gets
// no second suffix.
test.each([
  ['plain', table, 'prod', false, 'B'],
  ['gray', table, 'prod', true, 'C'],
  ['gray for this native version', {...table, 'prod-gray-3.2.0': 'D'}, 'prod', true, 'D'],
  ['gray without an entry', withoutGray, 'prod', true, 'A'],
  ['a gray build', table, 'prod-gray', true, 'C'],
  ['no branch', table, '', false, 'B'],
  ['no entry', {}, 'prod', false, null],
])('version: %s', (_, channels, branch, gray, expected) => {
  expect(chooseVersion(channels, {branch, appVersion: '3.2.0'}, gray)).toBe(expected)
})

// After localhost only a port or a slash may follow, so localhost.example.com is refused; with a
// key the address isn't looked at.
test.each([
  ['https://store.example.com/a.tar.br', '', true],
  ['http://localhost:8090/a.tar.br', '', true],
  ['http://store.example.com/a.tar.br', '', false],
  ['http://localhost.example.com/a.tar.br', '', false],
  ['http://store.example.com/a.tar.br', 'a key', true],
])('archives from %s, checked with "%s": %s', (address, key, expected) => {
  expect(isSafeSource(address, key)).toBe(expected)
})
