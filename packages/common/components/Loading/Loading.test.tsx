import {emit} from '@tamo/phone/events'
import {act, render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {Loading} from './index'

const drawn = (container: HTMLElement) => container.childElementCount > 0

test('one hide undoes any number of shows, called directly or announced', () => {
  Loading.show()
  const {container} = render(<Loading />)
  expect(drawn(container)).toBe(false)

  act(() => {
    Loading.show()
    emit('loadingOverlay', true)
  })
  expect(drawn(container)).toBe(true)
  act(() => emit('loadingOverlay', false))
  expect(drawn(container)).toBe(false)
})

test('only the overlay that was made last answers', () => {
  const root = render(<Loading />)
  const screen = render(<Loading />)
  act(() => Loading.show())
  expect([drawn(root.container), drawn(screen.container)]).toEqual([false, true])

  screen.unmount()
  act(() => emit('loadingOverlay', true))
  expect(drawn(root.container)).toBe(false)
})
