/*
 * Checks how `XDot` words its count and when it puts the count into a row of its own.
 */
import {render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {XDot} from '.'

test.each([
  [0, ''],
  [99, '99'],
  ['100', '99+'],
])('a count of %o reads "%s"', (text, shown) => {
  expect(render(<XDot text={text} />).container.textContent).toBe(shown)
})

// The text's parent is the coloured box; if that is also the outermost element, there is no extra
// row. An offset in points keeps the row, while a width, an alignment or a percentage does without
// it.
test.each([
  [{}, true],
  [{top: -4}, true],
  [{width: 40}, false],
  [{style: {alignSelf: 'center'} as const}, false],
  [{left: '50%'} as const, false],
])('a count with %j lies in a row of its own, which a column cannot draw out: %s', (own, inRow) => {
  const {container} = render(<XDot text={3} {...own} />)
  expect(container.firstElementChild !== screen.getByText('3').parentElement).toBe(inRow)
})
