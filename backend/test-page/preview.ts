/*
 * Builds the buttons that ask for a preview of a picture, a PDF, a Word file, a video and a web
 * page, and one for `closeOpenMap`.
 */
import type {Section} from './types'

export function preview(origin: string): Section {
  const shelf = (number: number) => `${origin}/host-app-tamo/remote-assets/prod/assets/samples/shelf-${number}.png`
  const rules = `${origin}/papers/食品安全管理规范.pdf`
  // The picture opened first, `shelf(2)`, is third of the five, behind a PDF, and the last entry
  // is labelled gone.
  const urlList = [shelf(1), rules, shelf(2), shelf(3), `${origin}/samples/gone.png`].map(url => ({url}))
  return {
    title: '预览',
    samples: [
      ['preview', {type: 'image', url: shelf(2), urlList}],
      ['preview', {type: 'file', url: rules}, 'PDF'],
      ['preview', {type: 'file', url: `${origin}/samples/inspection.docx`}, 'Word'],
      ['preview', {type: 'video', url: `${origin}/samples/inspection.mp4`}, '视频'],
      ['preview', {type: 'page', url: `${origin}/help/store-order`}, '网页'],
      ['closeOpenMap'],
    ],
  }
}
