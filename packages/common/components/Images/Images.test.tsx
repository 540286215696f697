import {fireEvent, render, screen} from '@testing-library/react'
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
  rerender(viewer(['a', 'b', 'c']))
  screen.getByText('第 2 张')
})
