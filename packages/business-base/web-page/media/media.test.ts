/*
 * Checks which pages are watched, how a PDF's name is found and made fit for storing, and what the
 * page scripts send after a long press. The scripts are run as text on a parsed document under
 * fake timers: `watched` sets them up, `touch` plays the fingers, and `sent` gathers the data of
 * their messages.
 */
import {afterEach, expect, test, vi} from 'vitest'
import {isAdmitted} from './admission'
import {imageScript, pdfScript} from './pageScripts'
import {extractFilenameFromUrl, extractRealPdfUrl, storedName} from './pdfAddresses'

afterEach(() => void vi.useRealTimers())

// "(" is no valid expression: it counts as no match, and the next pattern still gets its turn.
test.each([
  [{}, true],
  [{enabled: false}, false],
  [{allowedUrlPatterns: ['(', 'bi.*/report']}, true],
  [{allowedUrlPatterns: ['(', 'http://tool']}, false],
])('%j admits a report: %s', (options, admitted) =>
  expect(isAdmitted({...options, currentUrl: 'https://bi.example.com/m/report'})).toBe(admitted),
)

// An empty second column means that the address itself is the file's. In the second row the query
// is decoded once by the parser and once more by hand, and the lone "%" before it must not spoil
// that.
test.each([
  ['https://h/a.PDF?file=/b.pdf', '', 'a.PDF'],
  ['https://h/v?x=%&file=https%253A%252F%252Ff%252Fa.pdf%253Fs%253D1', 'https://f/a.pdf?s=1', 'a.pdf'],
  ['https://h:81/web/v?file=../x/./单.pdf', 'https://h:81/x/%E5%8D%95.pdf', '%E5%8D%95.pdf'],
  ['https://h/v?file=https://f/get?type=application/pdf', '', 'v.pdf'],
  ['https://h/v?file=https%3A%2F%2Ff%2F%3Ft%3Dapplication%2Fpdf', 'https://f/?t=application/pdf', 'document.pdf'],
  ['https://h/v?file=a.pdf', '', 'v.pdf'],
  ['v?file=/a.pdf', '', expect.stringMatching(/^document_\d+\.pdf$/)],
])('the file behind %s', (address, other, name) => {
  expect(extractRealPdfUrl(address)).toBe(other || address)
  // `toEqual` honours the matcher in the last row; `toBe` would compare it by identity.
  expect(extractFilenameFromUrl(other || address)).toEqual(name)
})

// A name is decoded once, and only its last part stays. "%252F" thus becomes a literal "%2F",
// whose percent sign turns into an underscore.
test.each([
  ['../\n/a.pdf', 'a.pdf'],
  ['x\\b.pdf', 'b.pdf'],
  ['a/..', 'document.pdf'],
  ['a/', 'document.pdf'],
  ['..%2FDCIM%2F%E5%8D%95.pdf', '单.pdf'],
  ['..%252Fa...pdf', '_._2Fa__.pdf'],
  ['订单#12 5%?.pdf', '订单_12 5__.pdf'],
])('the name %j leads to no other place', (name, stored) => expect(storedName(name)).toBe(stored))

function watched(html: string) {
  vi.useFakeTimers()
  const page = new DOMParser().parseFromString(html, 'text/html')
  const element = page.getElementById('it') as HTMLElement
  const sent: object[] = []
  const ReactNativeWebView = {postMessage: (text: string) => sent.push(JSON.parse(text).data)}
  // The parameters shadow the globals, so the listeners land on the parsed page.
  const run = () =>
    new Function('window', 'document', `${imageScript()}\n${pdfScript(800, false)}`)({ReactNativeWebView}, page)
  run()
  /** Each finger by how far down it is. */
  const touch = (type: string, ...fingers: number[]) => {
    const touches = fingers.map(clientY => ({clientX: 0, clientY}))
    // It has to bubble, as the script listens on the document.
    element.dispatchEvent(Object.assign(new Event(type, {bubbles: true}), {touches}))
  }
  return {element, sent, run, touch}
}

// A move of 10 still counts as lying still, 11 doesn't; undefined sends no move at all.
test.each([
  ['<img id=it src="https://h/a.png">', 10, [{imageUrl: 'https://h/a.png'}]],
  ['<img id=it src="https://h/a.png">', 11, []],
  ['<a href="https://h/a.pdf"><b id=it>a.pdf</b></a>', undefined, []],
  ['<a id=it href="https://h/a.PDF">看</a>', 10, [{url: 'https://h/a.PDF', filename: 'a.PDF', isInIframe: false}]],
  ['<a id=it href="https://h/a.pdf">看</a>', 11, []],
  ['<a id=it href="https://h/a.pdf" download="合同">b.pdf</a>', undefined, [{filename: '合同.pdf'}]],
  ['<a id=it href="https://h/a.pdf"> b.pdf </a>', undefined, [{filename: 'b.pdf'}]],
  ['<embed id=it src="https://h/get" type="application/pdf">', undefined, [{filename: 'document.pdf'}]],
  ['<iframe id=it src="https://h/v?f=%E5%8D%95.pdf"></iframe>', undefined, [{filename: '单.pdf', isInIframe: true}]],
])('a long press on %s, moved by %s', (html, moved, expected) => {
  const {sent, touch} = watched(html)
  touch('touchstart', 0)
  // The first press ends a millisecond early and must send nothing.
  vi.advanceTimersByTime(799)
  touch('touchend', 0)
  touch('touchstart', 0)
  if (moved !== undefined) touch('touchmove', moved)
  vi.advanceTimersByTime(800)
  // Arrays must agree in length, so an empty list demands silence; of the objects, only the listed
  // fields are compared.
  expect(sent).toMatchObject(expected)
})

test.each([
  ['a swipe', 'touchmove', [11]],
  ['a second finger', 'touchstart', [0, 50]],
  ['a cancelled touch', 'touchcancel', []],
])('%s that a carousel keeps to itself is no long press; the next one is, once, and no click', (_, type, fingers) => {
  const {element, sent, run, touch} = watched('<img id=it src="https://h/a.png">')
  const clicked = vi.fn()
  element.onclick = clicked
  // The element stops just the event under test, told by its number of fingers, so the first touch
  // still gets through.
  element.addEventListener(type, event => {
    if ((event as TouchEvent).touches.length === fingers.length) event.stopPropagation()
  })
  // As Android does when the page changes its address.
  run()
  touch('touchstart', 0)
  touch(type, ...fingers)
  vi.advanceTimersByTime(800)
  expect(sent).toEqual([])

  touch('touchstart', 0)
  vi.advanceTimersByTime(800)
  expect(sent).toHaveLength(1)
  // The click after a long press is swallowed; that spends the mark, and the next click arrives.
  element.click()
  expect(clicked).not.toHaveBeenCalled()
  element.click()
  expect(clicked).toHaveBeenCalledOnce()
})
