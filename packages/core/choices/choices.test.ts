/*
 * Checks what a press makes of a list of choices and of a single one, by calling two functions
 * that need no state or setup.
 */
import {expect, test} from 'vitest'
import {picked, toggled} from '.'

test.each([
  ['joins at the end', ['b', 'a'], 'c', {}, ['b', 'a', 'c']],
  ['leaves, and the others keep their order', ['c', 'b', 'a'], 'b', {}, ['c', 'a']],
  ['stays where nothing may be cleared', ['a'], 'a', {clearable: false}, ['a']],
  ['stays out at the limit', ['a', 'b'], 'c', {limit: 2}, ['a', 'b']],
  ['leaves at the limit', ['a', 'b'], 'a', {limit: 2}, ['b']],
  ['knows no limit of 0', ['a'], 'b', {limit: 0}, ['a', 'b']],
  ['is the first after what is no list', 'ab' as never, 'a', {}, ['a']],
])('one of several choices %s', (_, chosen, pressed, rule, after) => {
  expect(toggled(chosen, pressed, rule)).toEqual(after)
})

test('a single choice goes by a second press only where it may be cleared', () => {
  expect(picked(0, 0)).toBe(0)
  // Only undefined means that nothing is chosen; 0 is a choice like others, so this press has
  // something to take out.
  expect(picked(0, 0, {clearable: true})).toBeUndefined()
  expect(picked(0, 1, {clearable: true})).toBe(1)
})
