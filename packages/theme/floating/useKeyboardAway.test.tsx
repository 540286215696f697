/*
 * Checks which field has the cursor after something opens over a page. The fields are drawn into a
 * DOM, so `document.activeElement` tells who has it.
 */
import {render, screen} from '@testing-library/react'
import {TextInput} from 'react-native'
import {expect, test, vi} from 'vitest'
import {useKeyboardAway} from '.'

const world = vi.hoisted(() => ({phone: 'ios'}))
vi.mock('@tamo/phone/device', async original => ({...(await original<object>()), whichPhone: () => world.phone}))

function Sheet({open, writes}: {open: unknown; writes: boolean}) {
  useKeyboardAway(open as boolean)
  return open ? <TextInput aria-label="备注" autoFocus={writes} /> : null
}

test.each([
  ['ios', false, null],
  ['ios', true, '备注'],
  ['android', false, '数量'],
])('on %s, what opens over a field (with one that takes the cursor: %s) leaves it to %s', (phone, writes, writing) => {
  world.phone = phone
  const page = (open: unknown) => (
    <>
      <TextInput aria-label="数量" />
      <Sheet open={open} writes={writes} />
    </>
  )
  // Drawn closed first: the hook has to see the change to open while `数量` has the cursor.
  const {rerender} = render(page(null))
  screen.getByLabelText('数量').focus()
  rerender(page({id: 1}))
  expect(document.activeElement?.getAttribute('aria-label')).toBe(writing)

  screen.getByLabelText('备注').focus()
  // One record replaces another, but both count as open. The hook's effect doesn't run again, so
  // the cursor stays in `备注` on either phone.
  rerender(page({id: 2}))
  expect(document.activeElement?.getAttribute('aria-label')).toBe('备注')
})
