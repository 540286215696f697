import type {Ref} from 'react'
import type {ViewStyle} from 'react-native'

/** `url` is the address of the page that sent it, or empty where that isn't known. */
export type WebViewMessage = {nativeEvent: {data: string; url: string}}

export type WebViewHandle = {
  postMessage(text: string): void
  reload(): void
  goBack(): void
}

/**
 * The address of a page, which may come later, or the whole of one that comes with the app; that one neither scrolls nor
 * bounces.
 */
type Page = {url?: string; html?: undefined} | {html: string; url?: undefined}

/** What is put into the pages of some origins. Only those hear `postMessage` then. */
export type Injection = {
  origins: string[]
  /**
   * Runs before the page's own scripts. On Android they may find only what it stores. It may stand in a document, so
   * its texts are written by `literal`.
   */
  before: string
  /** Runs when the page has loaded. */
  after: string
}

export type WebViewProps = Page & {
  /** A long text: it doesn't bounce, and Android draws it without the graphics chip, where it can. */
  reading?: boolean
  /** The `html` was written outside the app: its scripts run, but reach nothing of the app's. */
  foreign?: boolean
  style?: Pick<ViewStyle, 'backgroundColor' | 'height' | 'opacity'>
  injection?: Injection
  /** Properties of the phones' own web view, over those that are set here. */
  native?: Record<string, unknown>
  /** Another page is shown: whether it is one of the injection's origins. */
  onPageChange?(allowed: boolean): void
  /** The page has loaded, or nothing more comes: a film plays, or the phone downloads what is at the address. */
  onLoad?(): void
  /** The page can't be reached, its server refuses it, or the phone has ended it. `onLoad` may still follow. */
  onError?(): void
  /** What the page hands to `window.ReactNativeWebView.postMessage`. */
  onMessage?(message: WebViewMessage): void
  ref?: Ref<WebViewHandle>
}
