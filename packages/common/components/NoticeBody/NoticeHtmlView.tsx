/*
 * Wraps a fragment of HTML in a page of its own and shows it in a web view. The script of that
 * page reports back by messages: the height of the text as a bare number, and a pressed web link
 * with "link:" before it. The component takes the links out and opens them outside, and hands all
 * other messages to its caller. Navigation that the script didn't stop meets the same end in
 * mayLoad, which the web view asks before it loads an address.
 */
import {openOutside, WebView, type WebViewMessage, type WebViewProps} from '@tamo/phone/web-view'

type NoticeHtmlViewProps = Omit<WebViewProps, 'url' | 'html'> & {/** A fragment of HTML. */ data: string}

// The script comes first: a fragment that leaves a tag or a comment open would swallow it.
const pageOf = (fragment: string) => `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, minimum-scale=0.1, maximum-scale=1.0">
<style>
body { margin: 0; padding: 0; background: transparent; color: #1f2126; font: 14px/1.6 -apple-system, sans-serif; }
body > div { overflow-x: auto; overflow-y: hidden; overflow-wrap: anywhere; }
@supports not (overflow-wrap: anywhere) { body > div { word-break: break-word; } }
p { margin: 0; padding: 0; white-space: pre-wrap; }
img { width: 100%; }
</style>
<script>
(function () {
  var width, height
  function post(text) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text)
    else window.parent.postMessage(text, '*')
  }
  function tell() {
    var box = document.body.firstElementChild
    if (box) {
      // What scrolls across cuts off a text that is higher than its own box.
      box.style.minHeight = ''
      var hidden = box.scrollHeight - box.clientHeight
      if (hidden > 0) box.style.minHeight = box.offsetHeight + hidden + 'px'
    }
    width = innerWidth
    height = document.body.scrollHeight
    post(String(height))
  }
  // Android asks the app before it follows a link, but not for long: a busy one would lose the text to the page.
  addEventListener('click', function (event) {
    var link = event.target.closest('[href]')
    if (!link) return
    var address = link.getAttribute('href').trim()
    var isPage = /^https?:/i.test(address)
    // Without a scheme it leads nowhere: the text has no address of its own.
    if (isPage || !/^[a-z][^/]*:/i.test(address)) event.preventDefault()
    if (isPage) post('link:' + address)
  })
  addEventListener('load', tell)
  addEventListener('resize', function () {
    // A text that is sized by its window would grow with it without end.
    if (height && width === innerWidth) height = document.body.scrollHeight
    else if (document.body) tell()
  })
  // A picture that never arrives must not hide the text.
  addEventListener('DOMContentLoaded', function () {
    tell()
    document.addEventListener('load', tell, true)
    // A page may be loaded before it has a size, and gets its first one without a resize.
    function follow() {
      if (height !== document.body.scrollHeight) tell()
    }
    if (window.ResizeObserver) new ResizeObserver(follow).observe(document.body)
    else setInterval(follow, 500)
  })
})()
</script>
</head>
<body><div>${fragment}</div></body>
</html>`

const transparent = {backgroundColor: 'transparent'}

/** Only an iPhone asks for what the text embeds, too. */
function mayLoad({url, isTopFrame}: {url: string; isTopFrame?: boolean}) {
  // A request that doesn't name its frame counts as one of the whole page, so a web address in it
  // opens outside. Addresses such as about:blank, where the text itself stands, must pass, or
  // nothing would be drawn.
  if (isTopFrame === false || !/^https?:/i.test(url)) return true
  openOutside(url)
  return false
}

/**
 * Draws the text of an announcement, and posts its height as a message. Its links open outside the app: a text that is
 * shown whole has no room for pages.
 */
export function NoticeHtmlView({data, style = transparent, native, onMessage, ...view}: NoticeHtmlViewProps) {
  function hear(message: WebViewMessage) {
    const [, link] = /^link:(https?:.*)$/i.exec(message.nativeEvent.data) ?? []
    if (link) openOutside(link)
    else onMessage?.(message)
  }
  // The caller's props come first, so those set after them win. Within native, too, a caller's own
  // onShouldStartLoadWithRequest gives way to mayLoad, while its other native settings are kept.
  return (
    <WebView
      {...view}
      html={pageOf(data)}
      style={style}
      native={{...native, onShouldStartLoadWithRequest: mayLoad}}
      onMessage={hear}
      reading
      foreign
    />
  )
}
