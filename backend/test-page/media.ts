/*
 * Builds a test page section about pictures and PDF files: buttons that ask to save or open them,
 * and markup that shows them as an image, links and a framed viewer. The addresses are built from
 * the `origin` passed in, apart from one picture that is inline data. The script in the markup
 * runs in the page: a click on a preview link fills the frame and cancels the normal navigation,
 * and a second after loading the first link is clicked if the frame is still empty.
 */
import type {Section} from './types'

const square =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAgAAAAICAMAAADz0U65AAAAA1BMVEUaav8E23fcAAAACXBIWXMAAAPoAAAD6AG1e1JrAAAADElEQVQImWNgoA4AAABIAAF7pRHIAAAAAElFTkSuQmCC'

export function media(origin: string): Section {
  const picture = `${origin}/host-app-tamo/remote-assets/prod/assets/announcements/winter-driving.png`
  const order = `${origin}/papers/${encodeURIComponent('订货单')}.pdf`
  const gone = `${origin}/papers/gone.pdf`
  // Encodes the whole address again, so a `%` already in it becomes `%25`. Decoding the `file`
  // parameter once gives back the encoded address, not the bare Chinese name.
  const viewer = (file: string) => `${origin}/pdf-viewer?file=${encodeURIComponent(file)}`
  return {
    title: '图片与文件',
    samples: [
      ['saveImage', picture],
      ['saveImage', square, 'data'],
      ['saveImage', `${origin}/papers/gone.png`, '404'],
      ['showImageActionSheet', {imageUrl: picture}],
      ['showPdfActionSheet', {url: order, filename: '订货单.pdf', isInIframe: false, iframeSrc: ''}],
      ['showPdfActionSheet', {url: gone}, '404'],
    ],
    // Like the chain's pages it opens its viewer late: a frame that is there from the start is not watched.
    html: `<p>长按图片、链接或预览：</p>
<img alt="冬季行车" src="${picture}" style="display: block; width: 100%; aspect-ratio: 1098 / 440; border-radius: 8px" />
<p><a href="${order}">订货单.pdf</a> · <a href="${gone}">已删除的文件.pdf</a></p>
<iframe name="viewer" title="PDF预览" style="display: block; width: 100%; height: 120px; border: 0; border-radius: 8px; background: #525659"></iframe>
<p><a href="${viewer(order)}" target="viewer">预览订货单</a> · <a href="${viewer(gone)}" target="viewer">预览已删除的文件</a></p>
<script>
  {
    const frame = document.querySelector('[name=viewer]')
    const links = document.querySelectorAll('[target=viewer]')
    for (const link of links)
      link.onclick = () => {
        frame.src = link.href
        return false
      }
    addEventListener('load', () => setTimeout(() => frame.src || links[0].click(), 1000))
  }
</script>`,
  }
}
