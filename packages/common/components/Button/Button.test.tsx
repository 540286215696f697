/*
 * Checks when a button falls back to its title: blank children leave it, a 0 replaces it.
 */
import {render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {Button} from '.'

test.each([
  ['its title', false],
  ['its title', [' ', false, '']],
  ['0', 0],
])('a button shows %s with %j for children', (text, children) => {
  render(<Button title="its title">{children}</Button>)
  expect(screen.getByRole('button').textContent).toBe(text)
})
