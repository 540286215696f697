/*
 * Checks the drawn size of a picture and which files open in a sheet or outside the app.
 */
import * as device from '@tamo/phone/device'
import {links} from '@tamo/phone/links'
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {ResizeImage} from '.'
import {computeSize} from './computeSize'

// Fixed insets let components that ask for them render without a provider around.
vi.mock('react-native-safe-area-context', async original => ({
  ...(await original()),
  useSafeAreaInsets: () => ({top: 0, right: 0, bottom: 0, left: 0}),
}))

const lying = {width: 400, height: 200}
const standing = {width: 300, height: 600}

// Width wins over height unless `fitable` and a standing picture let the height hold: 300 × 600 at
// height 100 is 50 wide. With no height to hold, the wanted size stays, with 10 for the missing
// side.
test.each([
  [{width: 200}, undefined, [200, 10]],
  [{width: 200, height: 50}, standing, [200, 400]],
  [{height: 100}, lying, [200, 100]],
  [{width: 200, height: 50, fitable: true}, lying, [200, 100]],
  [{width: 200, height: 100, fitable: true}, standing, [50, 100]],
  [{width: 200, fitable: true}, standing, [200, 10]],
  [{height: 100}, {width: 0, height: 0}, [0, 100]],
])('wanted %j, a picture of %j is drawn %j', (wanted, picture, [width, height]) => {
  expect(computeSize(wanted, picture)).toEqual({width, height})
})

test('Android hands Word files and what it can’t draw to the system; an iPhone shows them', () => {
  const open = vi.spyOn(links, 'open').mockResolvedValue()
  const {rerender} = render(<ResizeImage source={{uri: 'a.mp4'}} filePath="a.zip" />)
  fireEvent.click(screen.getByText('文件无法预览，请点击下载'))
  rerender(<ResizeImage source={{uri: 'b.png'}} filePath="b.DOCX" />)
  fireEvent.click(screen.getByLabelText('预览文件'))
  expect(screen.queryByText('关闭')).toBeNull()

  // The platform is asked at the press, so this takes effect without another render.
  vi.spyOn(device, 'whichPhone').mockReturnValue('ios')
  fireEvent.click(screen.getByLabelText('预览文件'))
  screen.getByText('关闭')
  expect(open.mock.calls).toEqual([['a.zip'], ['b.DOCX']])
})
