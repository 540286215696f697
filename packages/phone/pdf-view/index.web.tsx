/*
 * Draws a PDF in the browser as a column of canvases. `PdfView` reads the pages once for each
 * address and hands them to `Page`, which renders its page while that is near the view and drops
 * the pixels afterwards. Closing the viewer or changing the address aborts the signal, which ends
 * the worker that the pages depend on. A double click switches the zoom between 1 and 2, and the
 * new width makes the near pages draw themselves again.
 */
import type {PDFPageProxy} from 'pdfjs-dist'
import {type MouseEvent, useEffect, useEffectEvent, useRef, useState} from 'react'
import {flushSync} from 'react-dom'
import {useWindowDimensions} from 'react-native'
import {readPages} from './readPages.web'
import type {PdfViewProps} from './types'

export function PdfView({url, onLoad, onError}: PdfViewProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([])
  const [zoom, setZoom] = useState(1)
  const {width} = useWindowDimensions()
  const loaded = useEffectEvent(onLoad)
  const failed = useEffectEvent(onError)

  useEffect(() => {
    const reading = new AbortController()
    readPages(url, reading.signal).then(
      read => {
        if (reading.signal.aborted) return
        setPages(read)
        loaded()
      },
      error => reading.signal.aborted || failed(error),
    )
    return () => {
      reading.abort()
      setPages([])
    }
  }, [url])

  /** The place that was pressed stays under the finger. */
  function zoomAt({currentTarget: box, clientX, clientY}: MouseEvent) {
    const next = zoom === 1 ? 2 : 1
    const {left, top} = box.getBoundingClientRect()
    // Scales the pressed point of the content to the new zoom, then takes off its distance from
    // the edge of the box. Scrolled by 300 and pressed at 100, going from 1 to 2 gives (300 + 100)
    // * 2 / 1 - 100 = 700.
    const kept = (scrolled: number, inBox: number) => ((scrolled + inBox) * next) / zoom - inBox
    const place = {left: kept(box.scrollLeft, clientX - left), top: kept(box.scrollTop, clientY - top)}
    // The sheets need their new size before the scroll, or the browser would limit `place` to the
    // old extent.
    flushSync(() => setZoom(next))
    box.scrollTo(place)
  }

  return (
    <div role="document" style={styles.viewer} onDoubleClick={zoomAt}>
      {pages.map(page => (
        <Page key={page.pageNumber} page={page} width={width * zoom} zoom={zoom} onError={onError} />
      ))}
    </div>
  )
}

type PageProps = Pick<PdfViewProps, 'onError'> & {page: PDFPageProxy; width: number; zoom: number}

/** Holds its pixels only while it is near the view: a long document would fill the memory. */
function Page({page, width, zoom, onError}: PageProps) {
  const sheet = useRef<HTMLDivElement>(null)
  const [near, setNear] = useState(false)
  const failed = useEffectEvent(onError)
  const size = page.getViewport({scale: 1})

  useEffect(() => {
    if (!sheet.current) return
    // Several changes may arrive together, and the last is the newest. The margin counts pages up
    // to one view away as near, so they are drawn before they are scrolled to.
    const watcher = new IntersectionObserver(changes => setNear(Boolean(changes.at(-1)?.isIntersecting)), {
      root: sheet.current.parentElement,
      rootMargin: '100%',
    })
    watcher.observe(sheet.current)
    return () => watcher.disconnect()
  }, [])

  useEffect(() => {
    if (!near) {
      sheet.current?.replaceChildren()
      page.cleanup()
      return
    }
    // In the screen's own pixels: a width of 400 at a ratio of 2, for a page 600 wide, gives a
    // scale of 800 / 600.
    const viewport = page.getViewport({scale: (width * devicePixelRatio) / size.width})
    const canvas = Object.assign(document.createElement('canvas'), {width: viewport.width, height: viewport.height})
    Object.assign(canvas.style, styles.canvas)
    const drawing = page.render({canvas, viewport})
    // The old canvas stays, stretched by its style, until the new one is finished, so a zoom
    // leaves no blank sheet meanwhile. The cleanup below cancels a drawing that is out of date,
    // which is no failure to report.
    drawing.promise.then(
      () => sheet.current?.replaceChildren(canvas),
      error => error?.name === 'RenderingCancelledException' || failed(error),
    )
    return () => drawing.cancel()
  }, [page, near, width, size.width])

  return (
    <div
      ref={sheet}
      role="img"
      aria-label={`第 ${page.pageNumber} 页`}
      style={{width: `${zoom * 100}%`, aspectRatio: size.width / size.height, marginBottom: 8 * zoom, ...styles.sheet}}
    />
  )
}

const styles = {
  viewer: {flex: 1, minHeight: 0, overflow: 'auto', touchAction: 'manipulation', userSelect: 'none'},
  sheet: {position: 'relative', background: '#fff'},
  canvas: {position: 'absolute', width: '100%', height: '100%'},
} as const
