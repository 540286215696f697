import {element} from './elements'

const isClear = (color: string) => /^rgba\(.*, 0\)$/.test(color)

/** What the app would draw under a clear status bar: copies of all that lies at the page's upper edge, the lowest first. */
export function layersUnderBar(frame: HTMLIFrameElement) {
  const page = frame.contentDocument
  const view = frame.contentWindow
  if (!page || !view) return []
  // The open drawer leaves the right edge to what lies beneath it.
  const right = page.elementsFromPoint(view.innerWidth - 1, 0)
  const middle = page.elementsFromPoint(view.innerWidth / 2, 0).filter(layer => !right.includes(layer))
  return [...middle, ...right]
    .flatMap(layer => {
      const {backgroundColor, backgroundImage, backgroundSize, backgroundPosition, opacity} =
        view.getComputedStyle(layer)
      if (isClear(backgroundColor) && backgroundImage === 'none') return []
      const {left, top, width, height} = layer.getBoundingClientRect()
      const place = {left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px`}
      const copy = element('div')
      Object.assign(copy.style, place, {backgroundColor, backgroundImage, backgroundSize, backgroundPosition, opacity})
      return copy
    })
    .reverse()
}
