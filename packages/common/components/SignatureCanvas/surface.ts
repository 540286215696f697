// By its path: the package offers its script only to be run, and the page needs the text.
import library from '../../../../node_modules/signature_pad/dist/signature_pad.umd.min.js?raw'

/**
 * What the pad asks of the page, sent as JSON. The start order has to come first, as it creates
 * what a read order reads; a read without it is answered by an error. Only the first start counts,
 * so an empty pad needs a new page. A read waits until the start image has loaded or failed. That
 * image, a data URL or an address, is fitted into the page and centred: 2532 by 1170 on a page of
 * 844 by 390 is drawn at a third. The empty text means none.
 */
export type Order = {type: 'start'; image: string; penColor: string; backgroundColor: string} | {type: 'read'}

/**
 * What the page answers. "begun" comes with each stroke. "empty" answers a read when there is
 * neither a start image nor a stroke; it also comes unasked, after an error, when the start image
 * failed and nothing has been drawn. "image" holds the whole canvas as a data URL, the start image
 * included, at the screen's density: a page of 844 by 390 at a ratio of 3 gives 2532 by 1170
 * pixels. "error" carries the text of whatever failed while starting or reading, such as a canvas
 * that may not be read out.
 */
export type Notice = {type: 'begun'} | {type: 'empty'} | {type: 'image'; image: string} | {type: 'error'; why: string}

/**
 * The page that is drawn on. It is turned as a whole, so its own points stay straight; on a turned canvas strokes would
 * run crosswise. Its text is always the same: colours and the start image come as an order. Phones' web views may be as
 * old as Chrome 51, so its own script is ES2015, too.
 */
export const surface = `<!doctype html>
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no" />
<style>
  html, body { height: 100%; margin: 0; overflow: hidden; background: #F4F5F7; }
  canvas { position: absolute; width: 100%; height: 100%; }
</style>
<canvas></canvas>
<script>${library}</script>
<script>
  const canvas = document.querySelector('canvas')
  let pad, picture, started, sheet, scale

  function tell(notice) {
    const text = JSON.stringify(notice)
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text)
    else parent.postMessage(text, '/')
  }
  const fail = error => tell({type: 'error', why: String(error)})

  // A canvas loses what is on it with every new size. The strokes stay as they were written, counted from the middle, and
  // are drawn smaller where they would not fit.
  function paint() {
    const {clientWidth: width, clientHeight: height} = canvas
    const strokes = pad.toData()
    const context = canvas.getContext('2d')
    const ratio = Math.max(devicePixelRatio, 1)
    canvas.width = width * ratio
    canvas.height = height * ratio
    pad.clear()

    // Once there are strokes, the start image keeps its place among them.
    if (!strokes.length) sheet = [width, height]
    const fit = picture ? Math.min(sheet[0] / picture.width, sheet[1] / picture.height) : 0
    const size = picture ? [picture.width * fit, picture.height * fit] : [0, 0]
    let [right, bottom] = [size[0] / 2, size[1] / 2]
    for (const {points, maxWidth} of strokes) {
      for (const {x, y} of points) {
        right = Math.max(right, Math.abs(x) + maxWidth)
        bottom = Math.max(bottom, Math.abs(y) + maxWidth)
      }
    }
    scale = Math.min(1, width / 2 / right, height / 2 / bottom)

    context.translate(canvas.width / 2, canvas.height / 2)
    context.scale(ratio * scale, ratio * scale)
    if (picture) context.drawImage(picture, -size[0] / 2, -size[1] / 2, ...size)
    pad.fromData(strokes, {clear: false})
  }

  // The pad reads the point from this event's detail afterwards.
  function place({detail}) {
    detail.x = (detail.x - canvas.clientWidth / 2) / scale
    detail.y = (detail.y - canvas.clientHeight / 2) / scale
  }

  const load = src =>
    new Promise((done, failed) => {
      const image = new Image()
      image.onload = () => done(image)
      image.onerror = () => failed('the start image could not be read')
      image.crossOrigin = 'anonymous'
      image.src = src
    })

  function start({image, penColor, backgroundColor}) {
    pad = new SignaturePad(canvas, {penColor, backgroundColor, minWidth: 1.5, maxWidth: 4.5})
    pad.addEventListener('beginStroke', () => tell({type: 'begun'}))
    pad.addEventListener('beforeUpdateStroke', place)
    addEventListener('resize', paint)
    paint()
    if (!image) return
    return load(image).catch(fail).then(loaded => {
      picture = loaded
      paint()
      if (!picture && pad.isEmpty()) tell({type: 'empty'})
    })
  }

  const read = () => tell(picture || !pad.isEmpty() ? {type: 'image', image: pad.toDataURL()} : {type: 'empty'})

  // While capturing: Android sends to the document, the others to the window.
  addEventListener('message', ({data}) => {
    const order = JSON.parse(data)
    if (order.type === 'start') started = started || Promise.resolve(order).then(start).catch(fail)
    if (order.type === 'read') Promise.resolve(started).then(read).catch(fail)
  }, true)
</script>`
