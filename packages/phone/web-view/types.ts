import type {Ref} from 'react'

/** `url` is the address of the page that sent it. */
export type WebViewMessage = {nativeEvent: {data: string; url: string}}

export type WebViewHandle = {
  postMessage(text: string): void
  reload(): void
  goBack(): void
}

export type WebViewProps = {
  url: string
  /** What the page hands to `window.ReactNativeWebView.postMessage`. */
  onMessage?(message: WebViewMessage): void
  ref?: Ref<WebViewHandle>
}
