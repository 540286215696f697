import {useImperativeHandle, useRef} from 'react'
import {WebView as NativeWebView} from 'react-native-webview'
import {whichPhone} from '../device'
import {literal, onlyAt, originOf} from './origins'
import type {WebViewProps} from './types'

export type {WebViewHandle, WebViewMessage, WebViewProps} from './types'

const fixed = {scrollEnabled: false, bounces: false, cacheEnabled: true, androidLayerType: 'hardware'} as const
const text = {bounces: false, originWhitelist: ['*'], androidLayerType: 'software' as const}

/** What the web view's own `postMessage` does. */
const delivery = (data: string) =>
  `${whichPhone() === 'ios' ? 'window' : 'document'}.dispatchEvent(new MessageEvent('message', {data: ${literal(data)}}))`

export function WebView({url, html, reading, style, injection, native, ref, ...handlers}: WebViewProps) {
  const {onMessage, onPageChange, onLoad, onError} = handlers
  const view = useRef<NativeWebView>(null)

  useImperativeHandle(ref, () => ({
    postMessage(data) {
      // The page itself is asked where it is: what the app has heard of that may be out of date.
      if (injection) view.current?.injectJavaScript(onlyAt(injection.origins, delivery(data)))
      else view.current?.postMessage(data)
    },
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
  }))

  /** A handler among the `native` properties is called too, and can't take the place of this one. */
  function besides<Event>(name: string, own?: (event: Event) => void) {
    const given = native?.[name]
    return (event: Event) => {
      own?.(event)
      if (typeof given === 'function') given(event)
    }
  }
  const follow = (page: {url: string}) => onPageChange?.(Boolean(injection?.origins.includes(originOf(page.url))))

  return (
    <NativeWebView
      ref={view}
      source={html === undefined ? {uri: url} : {html}}
      {...(html === undefined ? {} : fixed)}
      {...(reading ? text : {})}
      style={style}
      injectedJavaScriptBeforeContentLoaded={injection && onlyAt(injection.origins, injection.before)}
      injectedJavaScript={injection && onlyAt(injection.origins, injection.after)}
      onRenderProcessGone={onError}
      onContentProcessDidTerminate={onError}
      {...native}
      onMessage={onMessage}
      onNavigationStateChange={besides('onNavigationStateChange', follow)}
      onLoad={onLoad}
      onError={besides('onError', onError)}
      onHttpError={besides('onHttpError', onError)}
    />
  )
}
