/*
 * Checks the list rows in a DOM: how `CheckListItem` moves its tick between taps, props and its
 * handle, and which text a row puts together from its parts.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {createRef} from 'react'
import {expect, test, vi} from 'vitest'
import {CheckListItem, ListItem} from '.'

test('a tick of a tap stands until the prop changes or the handle sets another; a disabled row takes none', () => {
  const onChange = vi.fn()
  const handle = createRef<{setValue(checked: boolean): void}>()
  const row = (props: object) => <CheckListItem ref={handle} onChange={onChange} {...props} />
  const {rerender} = render(row({checked: false}))
  const box = screen.getByRole('checkbox')
  // Reads the attribute only after `act` has let the effects and state updates of the step settle.
  const after = (step: () => unknown) => {
    act(() => void step())
    return box.getAttribute('aria-checked')
  }
  expect(after(() => fireEvent.click(box))).toBe('true')
  // The prop is the same as before, so the effect that copies it does not run and the tick stays.
  expect(after(() => rerender(row({checked: false})))).toBe('true')
  expect(after(() => handle.current?.setValue(false))).toBe('false')
  expect(after(() => rerender(row({checked: true, disable: true})))).toBe('true')
  expect(after(() => fireEvent.click(box))).toBe('true')
  // Only the first click is reported: the handle and the changed prop set the tick without
  // `onChange`.
  expect(onChange.mock.calls).toEqual([[true]])
})

test('two presses at once tick and untick', () => {
  const onChange = vi.fn()
  render(<CheckListItem onChange={onChange} />)
  const box = screen.getByRole('checkbox')
  // Runs the pair twice, each time from unticked. The second press must negate the outcome of the
  // first, not the value last drawn.
  for (const _ of '12') {
    allAtOnce(() => {
      fireEvent.click(box)
      fireEvent.click(box)
    })
    expect(box.getAttribute('aria-checked')).toBe('false')
  }
  expect(onChange.mock.calls).toEqual([[true], [false], [true], [false]])
})

test.each([
  ['正式客户王丨137', <CheckListItem key="" label="王" client={{type: 'NORMAL', phone: '137'}} />],
  ['王丨', <CheckListItem key="" label="王" client={{type: 'OTHER'}} />],
  ['*数量三箱', <ListItem key="" prefix="*" label="数量" value="3" component="三" suffix="箱" />],
])('a row reads "%s"', (text, row) => {
  expect(render(row).container.textContent).toBe(text)
})
