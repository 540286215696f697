import {type CSSProperties, useEffect, useImperativeHandle, useRef} from 'react'
import {network} from '../network'
import {mouseRelay, relayMouse} from './mouseRelay.web'
import {originOf} from './origins'
import type {WebViewProps} from './types'
import {useGreeting} from './useGreeting.web'
import {useHandOver} from './useHandOver.web'
import {useOwnHistory} from './useOwnHistory.web'
import {useReached} from './useReached.web'

export {openOutside} from './links'
export type {WebViewHandle, WebViewMessage, WebViewProps} from './types'

const filling = {flex: 1, width: '100%', minHeight: 0, border: 0} as const

const uses = ['camera', 'microphone', 'geolocation', 'clipboard-read', 'clipboard-write']

/** Phones let the pages of the injection's origins use these without a question. */
function allowed({native, injection}: WebViewProps) {
  // Without a name it would go for whatever page the frame begins with.
  const origins = injection?.origins.join(' ')
  const film = native?.mediaPlaybackRequiresUserAction === false ? ['autoplay'] : []
  return ['fullscreen', ...film, ...(origins ? uses.map(use => `${use} ${origins}`) : [])].join(';')
}

const downloaded =
  '<p style="margin-top: 40vh; color: #86909c; font: 14px system-ui; text-align: center">手机在这里显示文档，浏览器则下载它</p>'

// Without "allow-same-origin": a page in `srcdoc` would have the app's origin, and its storage with it.
const sealed = {sandbox: 'allow-scripts', scrolling: 'no'}

/** A frame. A page that gets no `ReactNativeWebView` from its server sends to `window.parent` here. */
export const WebView = (props: WebViewProps) => <Frame key={props.url} {...props} />

function Frame({url, html, foreign, style, injection, native, ref, ...handlers}: WebViewProps) {
  const {onMessage, onPageChange, onLoad, onError} = handlers
  const frame = useRef<HTMLIFrameElement>(null)
  // First: a text that leaves a tag or a comment open would swallow it.
  const page = foreign ? html?.replace(/^\s*(<!doctype[^>]*>)?/i, type => type + mouseRelay) : html
  const opened = useRef(0)
  const fail = () => onError?.()
  const expected = Boolean(injection?.origins.includes(originOf(url)))
  const name = useHandOver(originOf(url), injection, fail)
  const {reached, isDocument} = useReached(expected ? undefined : url, fail)
  useOwnHistory()
  const greeting = useGreeting({frame, expected, injection, onPageChange, onLoad, onError: fail})

  useImperativeHandle(ref, () => ({
    postMessage(text) {
      if (injection) greeting.send(text)
      else frame.current?.contentWindow?.postMessage(text, url ? new URL(url).origin : '/')
    },
    reload() {
      if (!frame.current) return
      opened.current--
      if (!greeting.reload()) frame.current.setAttribute(url ? 'src' : 'srcdoc', url ?? page ?? '')
    },
    goBack() {
      if (opened.current < 2) return
      opened.current -= 2
      history.back()
    },
  }))

  useEffect(() => {
    const take = ({source, data, origin}: MessageEvent) => {
      if (source !== frame.current?.contentWindow || (foreign && relayMouse(frame.current, data))) return
      if (typeof data === 'string') onMessage?.({nativeEvent: {data, url: origin}})
    }
    addEventListener('message', take)
    return () => removeEventListener('message', take)
  }, [onMessage, foreign])

  function loaded() {
    opened.current++
    greeting.frameLoaded()
    // A frame knows nothing of the phone's network, also when it follows a link.
    if (url) network.isConnected().then(connected => connected || fail())
  }

  if ((injection && !name) || !reached) return null
  if (isDocument) {
    return (
      <>
        <iframe src={url} title="下载" hidden />
        <iframe srcDoc={downloaded} title="网页" style={filling} onLoad={onLoad} />
      </>
    )
  }
  return (
    <iframe
      ref={frame}
      name={name}
      src={url}
      srcDoc={page}
      {...(foreign && sealed)}
      title="网页"
      allow={allowed({native, injection})}
      style={{...filling, ...style} as CSSProperties}
      onLoad={loaded}
    />
  )
}
