import {useEffect, useImperativeHandle, useRef} from 'react'
import type {WebViewProps} from './types'

export type {WebViewHandle, WebViewMessage, WebViewProps} from './types'

const style = {flex: 1, width: '100%', border: 0} as const

/** A frame. Nothing can be put into a page of another host, so pages send to `window.parent` here. */
export function WebView({url, ref, onMessage}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const opened = useRef(0)

  useImperativeHandle(ref, () => ({
    postMessage: text => frame.current?.contentWindow?.postMessage(text, new URL(url).origin),
    reload() {
      if (frame.current) frame.current.src = url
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

  return <iframe ref={frame} src={url} title="网页" style={style} onLoad={() => void opened.current++} />
}
