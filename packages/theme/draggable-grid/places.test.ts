import {expect, test} from 'vitest'
import {dragged} from './places'

// Six tiles; a long name makes the first row higher.
const tiles = {columns: 4, width: 90, heights: [100, 100, 100, 100, 80, 80]}

test.each([
  [2, -44, 49, 2, {x: -44, y: 49}],
  [2, -136, 0, 0, {x: -136, y: 0}],
  [0, 90, 51, 5, {x: 90, y: 51}],
  [5, -500, -500, 0, {x: -90, y: -100}],
  [1, 500, 500, 5, {x: 180, y: 100}],
])('tile %i, dragged by %i and %i, takes place %i', (from, dx, dy, to, offset) => {
  expect(dragged(tiles, from, {dx, dy})).toEqual({offset, to})
})
