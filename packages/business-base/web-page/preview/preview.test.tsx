/*
 * Tests the preview operations by rendering their view in a small page, sending it requests and
 * checking the gallery, the links opened and the calls to the phone's player.
 */
import * as device from '@tamo/phone/device'
import {links} from '@tamo/phone/links'
import {lastNativeCall} from '@tamo/phone/simulator/nativeCall.web'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {afterEach, expect, test, vi} from 'vitest'
import type {PageService} from '../types'
import {usePreviewOperations} from '.'

vi.mock('react-native-safe-area-context', async original => ({
  ...(await original()),
  // Fixed insets spare the test a safe area provider; the rest of the library stays real.
  useSafeAreaInsets: () => ({top: 0, right: 0, bottom: 0, left: 0}),
}))

afterEach(() => vi.restoreAllMocks())

function openPage() {
  let service: PageService
  function Page() {
    // Reassigned on each render, so requests reach the operations of the latest one.
    service = usePreviewOperations()
    return service.view
  }
  render(<Page />)
  return (data: unknown) => act(async () => void service.operations.preview(data))
}

test('the gallery holds the pictures of the list, whatever else is in it', async () => {
  const preview = openPage()
  const urlList = [
    null,
    {url: 7},
    {url: 'a.pdf'},
    {url: 'a.JPG'},
    {url: 'b.png?w=1'},
    {url: 'c.heic', ref_img: 'c.jpg'},
  ]
  // Two of the six entries count as pictures. `c.heic` opens at its own place, an unlisted address
  // at the first, and a list that is no array leaves just the requested picture.
  for (const [data, position] of [
    [{url: 'c.heic', urlList}, '2 / 2'],
    [{url: 'unlisted.png', urlList}, '1 / 2'],
    [{url: 'a.png', urlList: 'none'}, '1 / 1'],
  ] as const) {
    await preview({type: 'image', ...data})
    await screen.findByText(position)
  }
})

test('documents go to the system, videos to the player of the phone, and requests without an address nowhere', async () => {
  const open = vi.spyOn(links, 'open').mockResolvedValue()
  const preview = openPage()
  for (const data of [null, {type: 'file'}, {type: 'image', url: {}}, {type: 'file', url: 'a.docx'}])
    await preview(data)
  // Only the last request has a usable address, so this single call also shows that the other
  // three opened nothing.
  expect(open.mock.calls).toEqual([['a.docx']])
  expect(screen.queryByRole('button')).toBeNull()

  await preview({type: 'video', url: 'a.mp4'})
  await waitFor(() => expect(lastNativeCall.get()?.record).toEqual({type: 'video', url: 'a.mp4'}))
  // From here the bridge is called directly, hence a record with `event` instead of `type`.
  vi.spyOn(device, 'whichPhone').mockReturnValue('ios')
  await preview({type: 'video', url: 'b.mp4'})
  expect(lastNativeCall.get()?.record).toEqual({event: 'play', url: 'b.mp4'})
  fireEvent.click(screen.getByText('关闭'))
})
