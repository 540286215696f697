import {render, screen, waitFor} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {FloatingHost, ModalWindow} from './index'

// An Android phone's fails without end on what isn't a boolean.
vi.mock('./Modal', () => ({Modal: ({visible}: {visible: unknown}) => JSON.stringify({visible})}))

test('any value opens or closes a window, and one that changes while it is open takes no touches', async () => {
  const page = (visible: unknown) => (
    <>
      <FloatingHost />
      <ModalWindow visible={visible as boolean} />
    </>
  )
  const {rerender} = render(page({id: 1}))
  await waitFor(() => expect(screen.queryByTestId('second-tap')).toBeNull())
  // `undefined` counts as open because the parameter's default of true replaces it; null isn't
  // replaced and becomes false.
  for (const open of [{id: 2}, undefined]) {
    rerender(page(open))
    screen.getByText('{"visible":true}')
    expect(screen.queryByTestId('second-tap')).toBeNull()
  }
  for (const closed of [null, 0, '']) {
    rerender(page(closed))
    screen.getByText('{"visible":false}')
  }
})
