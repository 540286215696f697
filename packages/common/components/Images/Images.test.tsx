/*
 * Checks the gallery and its viewer by what they put on the page: the pictures, the labels and the
 * footer. The first test goes through `Images`, the others render `Viewer` directly. The last one
 * also replaces the Android level, the size query and the global `Image`, since the second drawing
 * of a receipt hangs on them.
 */
import {permissions} from '@tamo/phone/permissions'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {Image} from 'react-native'
import {expect, test, vi} from 'vitest'
import Images from '.'
import {Viewer} from './Viewer'

vi.mock('react-native-safe-area-context', async original => ({
  ...(await original()),
  useSafeAreaInsets: () => ({top: 0, right: 0, bottom: 0, left: 0}),
}))

test('a viewer that went with its pictures stays closed when others come', async () => {
  const {rerender} = render(<Images data={['https://f/1.png']} />)
  fireEvent.click(screen.getByLabelText('查看第 1 张图片'))
  await screen.findByText('1 / 1')

  rerender(<Images data={[]} />)
  rerender(<Images data={['https://f/2.png']} />)
  expect(screen.queryByLabelText('关闭')).toBeNull()

  fireEvent.click(screen.getByLabelText('查看第 1 张图片'))
  await screen.findByText('1 / 1')
})

test('a viewer whose pictures come late begins where it was asked to', () => {
  const viewer = (names: string[]) => (
    <Viewer
      images={names.map(uri => ({uri}))}
      imageIndex={2}
      FooterComponent={({imageIndex}) => `第 ${imageIndex} 张`}
    />
  )
  const {rerender} = render(viewer([]))
  // `imageIndex` 2 is past the end of the empty list, and has to be remembered until the third
  // picture is there.
  rerender(viewer(['a', 'b', 'c']))
  screen.getByText('第 2 张')
})

// 1080 × 12000 is about 13 million pixels, within the limit of 25 million; 2160 × 24000 is about
// 52 million. In the last case the file is no wider than what was loaded, so nothing was cut.
test.each([
  [28, 1080, 12000, true],
  [27, 1080, 12000, false],
  [28, 2160, 24000, false],
  [28, 135, 1500, false],
])(
  'at level %i a receipt of %i × %i pixels, cut to 135 × 1500, is drawn whole: %s',
  async (level, width, height, whole) => {
    vi.spyOn(permissions, 'apiLevel').mockReturnValue(level)
    vi.spyOn(Image, 'getSize').mockImplementation((async () => ({width, height})) as typeof Image.getSize)
    // Reports a picture as loaded at 135 × 1500 one microtask after its address is set.
    class Loaded {
      naturalWidth = 135
      naturalHeight = 1500
      onload = (_: object) => {}
      decode = async () => {}
      set src(_: string) {
        Promise.resolve().then(() => this.onload({}))
      }
    }
    vi.stubGlobal('Image', Loaded)
    const {container} = render(<Viewer images={[{uri: 'a'}, {uri: 'b'}]} />)
    await act(() => new Promise(done => setTimeout(done)))
    vi.unstubAllGlobals()
    // Android's memory goes by the address, and would give the small picture again.
    const drawn = [...container.querySelectorAll('img')].map(({src}) => src.replace(location.href, ''))
    // Only 'a' is in view; 'b' is a neighbour and gets no second drawing.
    expect(drawn).toEqual(whole ? ['a', 'a#', 'b'] : ['a', 'b'])
  },
)
