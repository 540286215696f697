import {WebView as NativeWebView} from 'react-native-webview'
import type {WebViewProps} from './types'

export type {WebViewHandle, WebViewMessage} from './types'

export const WebView = ({url, ref, onMessage}: WebViewProps) => (
  <NativeWebView ref={ref as never} source={{uri: url}} onMessage={onMessage} />
)
