/*
 * Checks presses, marks and folded searches on one small tree, where A holds B, C and the disabled
 * D. Results of presses and searches are compared as lists, so order counts as well as content.
 */
import {expect, test} from 'vitest'
import {indexTree, marksOf, shownBranches, type TreeOption, ticksAfter} from '.'

const node = (value: string, ...children: TreeOption[]): TreeOption => ({value, label: value, children})
const tree = indexTree([
  node('A', node('B', node('b1'), node('b2')), node('C'), {...node('D', node('d1')), disabled: true}),
  node('E'),
])
const list = (text: string) => text.split(' ').filter(Boolean)

// In the row "C b1" with b2 pressed, b2 completes B, and B with C completes A: parents are judged
// from the bottom up, and the disabled D does not count.
test.each([
  ['independent', 'E gone', 'B', 'E gone B'],
  ['independent', 'E B b1', 'B', 'E b1'],
  ['independent', 'E', 'D', 'E'],
  ['linked', 'E gone', 'A', 'E gone A B C b1 b2'],
  ['linked', 'C b1', 'b2', 'C b1 b2 B A'],
  ['linked', 'b2', 'B', 'b2 B b1'],
  ['linked', 'A', 'b1', 'C b2'],
  ['linked', 'b1 b2 C d1 D', 'A', 'd1 D'],
  ['linked', '', 'd1', 'd1'],
] as const)('%s: "%s" and a press on %s make "%s"', (mode, before, pressed, after) => {
  expect(ticksAfter(tree, list(before), pressed, mode)).toEqual(list(after))
})

test('only linked parents show what is ticked in them', () => {
  const marks = (mode: 'linked' | 'independent') => Object.fromEntries(marksOf(tree, ['b1', 'b2'], mode))
  expect(marks('linked')).toEqual({b1: true, b2: true, B: true, A: 'mixed'})
  expect(marks('independent')).toEqual({b1: true, b2: true})
})

// A matching branch brings its ancestors and all its contents, but folding still hides what lies
// below: "1" with B folded finds b1 yet shows only B.
test.each([
  ['', '', 'A B b1 b2 C D d1 E'],
  ['', 'B D', 'A B C D E'],
  [' B2 ', '', 'A B b2'],
  ['a', 'D', 'A B b1 b2 C D'],
  ['1', 'B', 'A B D d1'],
  ['x', 'A', ''],
])('the word "%s" with "%s" folded shows "%s"', (word, folded, rows) => {
  expect(shownBranches(tree, word, list(folded)).map(({key}) => key)).toEqual(list(rows))
})
