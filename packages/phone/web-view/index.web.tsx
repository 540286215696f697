import {useEffect, useImperativeHandle, useRef} from 'react'
import type {WebViewProps} from './types'
import {useReached} from './useReached.web'

export type {WebViewHandle, WebViewMessage, WebViewProps} from './types'

const style = {flex: 1, width: '100%', border: 0} as const

/** A frame. Nothing can be put into a page of another host, so pages send to `window.parent` here. */
export function WebView({url, html, ref, onMessage, onLoad, onError}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const opened = useRef(0)
  const reached = useReached(onError && url, () => onError?.())

  useImperativeHandle(ref, () => ({
    postMessage: text => frame.current?.contentWindow?.postMessage(text, url ? new URL(url).origin : '/'),
    reload() {
      frame.current?.setAttribute(url ? 'src' : 'srcdoc', url ?? html)
    },
    goBack() {
      if (opened.current < 2) return
      opened.current -= 2
      history.back()
    },
  }))

  useEffect(() => {
    const take = ({source, data, origin}: MessageEvent) => {
      if (source === frame.current?.contentWindow) onMessage?.({nativeEvent: {data: String(data), url: origin}})
    }
    addEventListener('message', take)
    return () => removeEventListener('message', take)
  }, [onMessage])

  const loaded = () => {
    opened.current++
    onLoad?.()
  }

  if (onError && url && !reached) return null
  return <iframe ref={frame} src={url} srcDoc={html} title="网页" style={style} onLoad={loaded} />
}
