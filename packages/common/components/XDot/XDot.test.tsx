import {render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {XDot} from './index'

test.each([
  [0, ''],
  [99, '99'],
  ['100', '99+'],
])('a count of %o reads "%s"', (text, shown) => {
  expect(render(<XDot text={text} />).container.textContent).toBe(shown)
})
