import {type CSSProperties, useEffect, useImperativeHandle, useRef} from 'react'
import {mouseRelay, relayMouse} from './mouseRelay.web'
import type {WebViewProps} from './types'
import {useReached} from './useReached.web'

export type {WebViewHandle, WebViewMessage, WebViewProps} from './types'

const filling = {flex: 1, width: '100%', minHeight: 0, border: 0} as const

// Without "allow-same-origin": a page in `srcdoc` would have the app's origin, and its storage with it.
const sealed = {sandbox: 'allow-scripts', scrolling: 'no'}

/** A frame. Nothing can be put into a page of another host, so pages send to `window.parent` here. */
export function WebView({url, html, foreign, style, ref, onMessage, onLoad, onError}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const page = foreign && html ? html + mouseRelay : html
  const opened = useRef(0)
  const reached = useReached(onError && url, () => onError?.())

  useImperativeHandle(ref, () => ({
    postMessage: text => frame.current?.contentWindow?.postMessage(text, url ? new URL(url).origin : '/'),
    reload() {
      frame.current?.setAttribute(url ? 'src' : 'srcdoc', url ?? page ?? '')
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
      onMessage?.({nativeEvent: {data: String(data), url: origin}})
    }
    addEventListener('message', take)
    return () => removeEventListener('message', take)
  }, [onMessage, foreign])

  const loaded = () => {
    opened.current++
    onLoad?.()
  }

  if (onError && url && !reached) return null
  return (
    <iframe
      ref={frame}
      src={url}
      srcDoc={page}
      {...(foreign && sealed)}
      title="网页"
      style={{...filling, ...style} as CSSProperties}
      onLoad={loaded}
    />
  )
}
