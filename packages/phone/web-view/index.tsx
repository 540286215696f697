import {WebView as NativeWebView} from 'react-native-webview'
import type {WebViewProps} from './types'

export type {WebViewHandle, WebViewMessage, WebViewProps} from './types'

const fixed = {scrollEnabled: false, bounces: false, cacheEnabled: true, androidLayerType: 'hardware'} as const
const text = {bounces: false, originWhitelist: ['*'], androidLayerType: 'software' as const}

export const WebView = ({url, html, reading, style, ref, onMessage, onLoad, onError}: WebViewProps) => (
  <NativeWebView
    ref={ref as never}
    source={html === undefined ? {uri: url} : {html}}
    {...(html === undefined ? {} : fixed)}
    {...(reading ? text : {})}
    style={style}
    onMessage={onMessage}
    onLoad={onLoad}
    onError={onError}
    onHttpError={onError}
    onRenderProcessGone={onError}
    onContentProcessDidTerminate={onError}
  />
)
