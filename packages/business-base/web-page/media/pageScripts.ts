// These run in the pages. They are texts because a phone's engine keeps no source of its functions.

/**
 * A finger or a mouse that presses long may move by 10 pixels: neither ever lies still, and an iPhone tells each.
 * The script hears first of what ends a press, which carousels and zoomed pictures keep to themselves. A touch that the page
 * keeps to itself from its beginning is the page's own.
 */
const inPage = (name: string, delay: number, body: string) => `;(function () {
  // Android runs it anew whenever the page changes its address. A document that is written anew has lost the listeners.
  if (document.documentElement.${name}) return
  document.documentElement.${name} = true
  function send(method, data) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify({method: method, data: data}))
  }
  function watch(page, pressed) {
    var timer, start, taken, byFinger
    function stop() { clearTimeout(timer) }
    function down(element, point, isFinger) {
      stop()
      byFinger = isFinger
      start = {x: point.clientX, y: point.clientY}
      taken = false
      timer = setTimeout(function () { taken = pressed(element) }, ${Number(delay)})
    }
    function move(point) {
      if (start && Math.max(Math.abs(point.clientX - start.x), Math.abs(point.clientY - start.y)) > 10) stop()
    }
    function on(name, listener) { page.addEventListener(name, listener, {passive: true, capture: true}) }
    function onMouse(name, listener) { on(name, function (event) { if (event.pointerType === 'mouse') listener(event) }) }
    on('touchstart', stop)
    page.addEventListener('touchstart', function (event) {
      if (event.touches.length < 2) down(event.target, event.touches[0], true)
    }, {passive: true})
    on('touchmove', function (event) { move(event.touches[0]) })
    on('touchend', stop)
    on('touchcancel', function () {
      stop()
      taken = false
    })
    onMouse('pointerdown', function (event) { if (!event.button) down(event.target, event) })
    onMouse('pointermove', function (event) { move(event) })
    onMouse('pointerup', stop)
    onMouse('pointercancel', stop)
    // Letting go is no tap: it would follow the link, or close the sheet that has just opened.
    function spend(event) {
      if (taken && event.cancelable) event.preventDefault()
      // The page itself needs the end of the touch.
      if (taken && event.type === 'click') event.stopPropagation()
      taken = false
    }
    // At half a second, Android would begin to drag the picture, and cancel the touch.
    page.addEventListener('dragstart', function (event) {
      if (byFinger && event.target.tagName === 'IMG' && !event.target.closest('[draggable=true]')) event.preventDefault()
    }, true)
    page.addEventListener('touchend', spend, {passive: false, capture: true})
    page.addEventListener('click', spend, true)
  }
  // An iPhone's own menu would open first, and stay under the app's.
  function keepMenuFrom(elements) {
    var style = document.createElement('style')
    style.textContent = elements + ' { -webkit-touch-callout: none }'
    // Beside the head, React 18 takes it for a fault of a document that it owns, and draws the whole anew.
    document.head.appendChild(style)
  }
${body}
})();`

/**
 * Sends the address of an image that is itself the target of a press; for anything else the
 * callback returns false, and letting go stays an ordinary tap. A "blob:" address is replaced by a
 * data URL, drawn at the picture's natural size. White goes down first because JPEG has no
 * transparency, and clear pixels would turn black. `send` comes before `return true`: if drawing
 * throws, nothing is sent and the click isn't swallowed. The flag differs from that of the PDF
 * script, so one page can carry both.
 */
export const imageScript = (delay = 800) =>
  inPage(
    'appWatchesImages',
    delay,
    `
  // Only the page can read a "blob:", and often it has given that up by now. What the picture shows can still be drawn.
  function drawn(image) {
    var canvas = document.createElement('canvas'), pen = canvas.getContext('2d')
    canvas.width = image.naturalWidth
    canvas.height = image.naturalHeight
    pen.fillStyle = 'white'
    pen.fillRect(0, 0, canvas.width, canvas.height)
    pen.drawImage(image, 0, 0)
    return canvas.toDataURL('image/jpeg')
  }
  keepMenuFrom('img')
  watch(document, function (element) {
    if (element.tagName !== 'IMG') return false
    send('showImageActionSheet', {imageUrl: /^blob:/.test(element.src) ? drawn(element) : element.src})
    return true
  })`,
  )

const pdfElements = String.raw`
  var fields = {IFRAME: 'src', EMBED: 'src', OBJECT: 'data', A: 'href'}
  function read(element, name) { return String(element[name] || element.getAttribute(name) || '') }
  function endsInPdf(text) { return /\.pdf$/i.test(text) }
  function isPdfElement(element) {
    var tag = element.tagName
    if (!fields[tag]) return false
    var address = read(element, fields[tag])
    if (tag === 'IFRAME') return /pdf/i.test(address)
    return /\.pdf/i.test(address) || (tag !== 'A' && /pdf/i.test(read(element, 'type')))
  }
  function realPath(address) {
    var url = new URL(address), found
    if (endsInPdf(url.pathname)) return url.pathname
    url.searchParams.forEach(function (value) {
      if (found || value.indexOf('.pdf') < 0) return
      try { found = decodeURIComponent(value) } catch (error) {}
    })
    return (found ? new URL(found, url) : url).pathname
  }
  function nameIn(address) {
    var name = ''
    try {
      name = realPath(address).split('/').pop()
      name = decodeURIComponent(name)
    } catch (error) {}
    return endsInPdf(name) ? name : 'document.pdf'
  }
  function getPdfInfo(element) {
    var url = read(element, fields[element.tagName]), frame = element.tagName === 'IFRAME'
    var text = element.textContent.trim()
    var name = (element.tagName === 'A' && (element.getAttribute('download') || (endsInPdf(text) && text))) || nameIn(url)
    return {url: url, filename: endsInPdf(name) ? name : name + '.pdf', isInIframe: frame, iframeSrc: frame ? url : ''}
  }
  function offer(element) {
    var info = getPdfInfo(element)
    if (info.url) send('showPdfActionSheet', info)
    return true
  }
  keepMenuFrom('a[href*=".pdf" i]:not(:has(*))')
  watch(document, function (element) { return isPdfElement(element) && offer(element) })`

// "load" doesn't bubble, but the document captures it, also from frames that are added later.
const pdfFrames = `
  function mark(frame) {
    if (frame.tagName !== 'IFRAME') return false
    if (isPdfElement(frame)) frame.setAttribute('data-pdf-detected', 'true')
    else frame.removeAttribute('data-pdf-detected')
    return isPdfElement(frame)
  }
  document.addEventListener('load', function (event) {
    var frame = event.target
    if (mark(frame) && frame.contentDocument) watch(frame.contentDocument, function () { return offer(frame) })
  }, true)
  new MutationObserver(function (changes) {
    changes.forEach(function (change) { mark(change.target) })
  }).observe(document, {subtree: true, attributes: true, attributeFilter: ['src']})
  window.addEventListener('message', function (event) {
    if (!event.data || event.data.type !== 'pdf-long-press') return
    var frames = Array.from(document.querySelectorAll('iframe'))
    var sender = frames.find(function (frame) { return frame.contentWindow === event.source })
    if (sender) offer(sender)
  })`

/**
 * Both parts must stand in the one function that `inPage` opens, since the frame part calls
 * `isPdfElement`, `offer` and `watch`. Touches inside a frame don't reach the outer document, so a
 * frame whose document can be read is watched from within, anew after each load, as a new document
 * has no listeners. A press anywhere in it offers the frame itself. For a frame of another origin
 * `contentDocument` is null; it can post "pdf-long-press" instead, and is found by comparing
 * windows. Without frames, an `iframe` is still offered when it is itself the target.
 */
export const pdfScript = (delay = 800, withFrames = true) =>
  inPage('appWatchesPdfs', delay, pdfElements + (withFrames ? pdfFrames : ''))
