import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react'
import {type NativeSyntheticEvent, View} from 'react-native'
import {WebView as NativeWebView} from 'react-native-webview'
import {whichPhone} from '../device'
import {openable} from '../links/openable'
import {isOwnLink, loadsInPage, openOutside} from './links'
import {literal, onlyAt, originOf} from './origins'
import type {WebViewMessage, WebViewProps} from './types'
import {type PageEvent, useEntry} from './useEntry'
import {useSeal} from './useSeal'
import {useSilentEnd} from './useSilentEnd'

export {openOutside} from './links'
export type {WebViewHandle, WebViewMessage, WebViewProps} from './types'

const everywhere = {
  // `mayLoad` decides.
  originWhitelist: ['*'],
  // Otherwise a link for a new window leaves for the phone's browser.
  setSupportMultipleWindows: false,
  downloadingMessage: '正在下载，可在通知栏查看',
  lackPermissionToDownloadMessage: '暂无权限,请开启系统权限!',
  // An iPhone's would give the status bar the look of the moment in which the view was made, after each keyboard.
  autoManageStatusBarEnabled: false,
  // There, too, a page decides by "playsinline" whether its film stays in it.
  allowsInlineMediaPlayback: true,
  // Android's would ignore a player's "full screen".
  allowsFullscreenVideo: true,
}
const fixed = {scrollEnabled: false, bounces: false, cacheEnabled: true, androidLayerType: 'hardware'} as const
/** One that doesn't scroll is as high as its text, and no layer of Android's can be higher than the screen. */
const text = (scrolls: boolean) => ({bounces: false, androidLayerType: scrolls ? 'software' : 'none'}) as const

/** What the web view's own `postMessage` does. */
const delivery = (data: string) =>
  `${whichPhone() === 'ios' ? 'window' : 'document'}.dispatchEvent(new MessageEvent('message', {data: ${literal(data)}}))`

/** Only its place is there until it has something to load. */
export const WebView = (props: WebViewProps) =>
  props.url || props.html !== undefined ? <PageView key={props.url} {...props} /> : <View style={{flex: 1}} />

function PageView(props: WebViewProps) {
  const {url, html, reading, style, injection, native, ref, onMessage, onPageChange, onLoad, onError} = props
  const view = useRef<NativeWebView>(null)
  const {entry, isOfEntry} = useEntry(props)
  const silentEnd = useSilentEnd(props)
  const seal = useSeal()

  /** The page itself is asked where it is: what the app has heard of that may be out of date. */
  const runIfAllowed = (script: string) => view.current?.injectJavaScript(onlyAt(injection?.origins ?? [], script))

  // There the first scripts of the next page find what the storage holds.
  const stored = whichPhone() === 'android' ? injection?.before : undefined
  const store = () => stored && runIfAllowed(stored)
  const storeAnew = useEffectEvent(store)
  useEffect(() => void storeAnew(), [stored])

  useImperativeHandle(ref, () => ({
    postMessage(data) {
      if (injection) runIfAllowed(delivery(data))
      else view.current?.postMessage(data)
    },
    reload() {
      store()
      view.current?.reload()
    },
    goBack: () => view.current?.goBack(),
  }))

  /** A handler among the `native` properties is called too, and can't take the place of this one. */
  function besides<Event extends PageEvent>(name: string, own?: (event: Event) => void) {
    const given = native?.[name]
    return (event: Event) => {
      if (isOfEntry(event)) return
      own?.(event)
      if (typeof given === 'function') given(event)
    }
  }
  const follow = (page: {url: string}) => onPageChange?.(Boolean(injection?.origins.includes(originOf(page.url))))

  function fail(event: NativeSyntheticEvent<{url: string}>) {
    // The library would lay an English text over the page.
    event.preventDefault()
    onError?.()
  }

  /** What is no page goes to the phone's other apps; to this one only from pages of the injection's origins. */
  function mayLoad(request: {url: string; isTopFrame?: boolean}) {
    const {url: address, isTopFrame} = request
    if (loadsInPage(address)) {
      const asked = native?.onShouldStartLoadWithRequest
      return typeof asked !== 'function' || asked(request)
    }
    // A foreign frame speaks for itself.
    if (isOwnLink(address) && isTopFrame === false) return false
    if (isOwnLink(address)) runIfAllowed(`ReactNativeWebView.postMessage(${literal(address)})`)
    else openOutside(address)
    return false
  }

  function hear(sent: WebViewMessage) {
    const message = seal.open(sent)
    if (!message) return
    const {data, url: sender} = message.nativeEvent
    if (isOwnLink(data) && injection?.origins.includes(originOf(sender))) openOutside(data)
    else onMessage?.(message)
  }

  return (
    <NativeWebView
      ref={view}
      {...everywhere}
      {...(html === undefined ? {} : fixed)}
      {...(reading ? text(html === undefined) : {})}
      style={style}
      injectedJavaScriptBeforeContentLoaded={injection && onlyAt(injection.origins, seal.script + injection.before)}
      injectedJavaScript={injection && onlyAt(injection.origins, injection.after)}
      onRenderProcessGone={onError}
      onContentProcessDidTerminate={onError}
      {...native}
      // On Android, pages of other sites are asked about before they use camera, microphone or place.
      {...(injection && {trustedOrigins: injection.origins})}
      source={entry ?? {...(native?.source ?? {}), ...(html === undefined ? {uri: openable(url ?? '')} : {html})}}
      onShouldStartLoadWithRequest={mayLoad}
      onMessage={onMessage && hear}
      // Android tells the end of all that it begins to show.
      onLoadStart={besides('onLoadStart', whichPhone() === 'android' ? silentEnd.told : undefined)}
      onLoadProgress={event => {
        // Also under the address of the entry: a download leaves that in its place.
        silentEnd.follow(event.nativeEvent.progress)
        besides('onLoadProgress')(event)
      }}
      onLoadEnd={besides('onLoadEnd', silentEnd.told)}
      onNavigationStateChange={besides('onNavigationStateChange', follow)}
      onLoad={besides('onLoad', onLoad)}
      onError={besides('onError', fail)}
      onHttpError={besides('onHttpError', onError)}
    />
  )
}
