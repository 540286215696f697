/*
 * Checks the loading overlay by counting progress bars while it is shown, hidden, held and
 * announced by events. The pending calls live outside the component, so the order of mounting and
 * calling matters in these tests.
 */
import {emit} from '@tamo/phone/events'
import {FloatingHost, ModalWindow} from '@tamo/theme/floating'
import {act, cleanup, render, screen} from '@testing-library/react'
import {afterEach, beforeEach, expect, test} from 'vitest'
import {Loading} from './index'

const drawn = () => screen.queryAllByRole('progressbar').length

beforeEach(() => void render(<FloatingHost />))
// Unmounting the current overlay also empties the list of calls, so nothing shown in one test
// reaches the next.
afterEach(cleanup)

test('one hide undoes any number of shows, called directly or announced', () => {
  // No overlay is mounted yet, so this call is dropped rather than kept for the one that follows.
  Loading.show()
  render(<Loading />)
  expect(drawn()).toBe(0)

  act(() => {
    Loading.show()
    emit('loadingOverlay', true)
  })
  expect(drawn()).toBe(1)
  act(() => emit('loadingOverlay', false))
  expect(drawn()).toBe(0)
})

test('a fault undoes what was shown, and leaves what somebody holds', () => {
  render(<Loading />)
  act(() => Loading.show())
  act(() => emit('fault', new Error('before it was hidden')))
  expect(drawn()).toBe(0)

  let release = () => {}
  act(() => {
    release = Loading.hold()
  })
  act(() => emit('fault', new Error('elsewhere')))
  expect(drawn()).toBe(1)
  act(release)
  expect(drawn()).toBe(0)
})

test('only the overlay that was made last answers', () => {
  render(<Loading />)
  const page = render(<Loading />)
  act(() => Loading.show())
  expect(drawn()).toBe(1)

  // The page's overlay was the current one. The first does not get its place back, so the event
  // below finds nobody to answer.
  page.unmount()
  act(() => emit('loadingOverlay', true))
  expect(drawn()).toBe(0)
})

test('one that is mounted meanwhile takes over what the other shows', () => {
  render(<Loading />)
  act(() => emit('loadingOverlay', true))
  render(<Loading />)
  expect(drawn()).toBe(1)
  act(() => emit('loadingOverlay', false))
  expect(drawn()).toBe(0)
})

test('what is sent from a window locks the window too', () => {
  render(
    <>
      <Loading />
      <ModalWindow visible />
    </>,
  )
  act(() => Loading.show())
  expect(screen.getByRole('dialog').contains(screen.getByRole('progressbar'))).toBe(true)
})
