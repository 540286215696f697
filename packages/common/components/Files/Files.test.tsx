/*
 * Renders `Files` and checks what its rows show and report, and checks `wayToOpen` directly. The
 * system's opener and the PDF view are replaced, so the tests see which address each one gets.
 */
import {encodeFileName} from '@tamo/core/file-kinds'
import {links} from '@tamo/phone/links'
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {Files} from '.'
import {wayToOpen} from './rows'

vi.mock('react-native-safe-area-context', async original => ({
  ...(await original()),
  // The real hook throws when no provider stands above it.
  useSafeAreaInsets: () => ({top: 0, right: 0, bottom: 0, left: 0}),
}))

vi.mock('@tamo/phone/pdf-view', () => ({PdfView: ({url}: {url: string}) => `PDF ${url}`}))

/**
 * A string name must match in full, so "报价.doc" finds the row's button and not its delete button.
 */
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}))

// The empty first entry gives no row, yet still counts: "清单.doc" is the third row and reports
// index 3. Three rows less two shown leave one to unfold. `data` is empty, so the heading stays
// away despite the title.
test('names and deletions go by the positions of the given list, past empty addresses and a fold', () => {
  const fileList = [
    {url: '', name: '没传完.png'},
    {url: 'https://f/1.doc', name: encodeFileName('合同.doc')},
    {url: 'https://f/2.doc', name: 'x.doc', decodeName: '报价.doc'},
    {url: 'https://f/3.doc', name: '清单.doc'},
  ]
  const onDelete = vi.fn()
  const open = vi.spyOn(links, 'open').mockRejectedValue(new Error('nothing opens it'))
  render(<Files data={[]} title="标题" fileList={fileList} foldable foldableNum={2} onDelete={onDelete} />)
  expect(document.body.textContent).toBe('合同.doc报价.doc展开其余1个附件')

  press('展开其余1个附件')
  press('删除 清单.doc')
  expect(onDelete.mock.calls).toEqual([[3, 'https://f/3.doc']])
  press('报价.doc')
  expect(open.mock.calls).toEqual([['https://f/2.doc']])
  press('收起')
  expect(screen.queryByText('清单.doc')).toBeNull()
})

test('a suffix decides wherever it stands', () => {
  // "mp4" wins over the later "png". Capitals matter: "JPG" is a picture, but "Jpg" and "PDF" go
  // to the system.
  const ways = ['a.mp4.png', 'a.pdf?v=1', 'a.PDF', 'a.JPG?w=2', 'a.Jpg', 'a.gif', 'a.mov'].map(wayToOpen)
  expect(ways).toEqual(['video', 'pdf', 'system', 'picture', 'system', 'system', 'system'])
})

// The viewer counts two pictures, without the empty address and the PDF. Only the bare "%" is
// escaped, to "%25".
test('a picture opens among the pictures only, and a PDF keeps its escapes', async () => {
  render(<Files data={['1.png', '', '%E5%8D%95 9%.pdf', '2.png']} />)
  press('2.png')
  await screen.findByText('2 / 2')
  press('关闭')
  press('%E5%8D%95 9%.pdf')
  await screen.findByText('PDF %E5%8D%95 9%25.pdf')
})
