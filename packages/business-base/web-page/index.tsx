import {PageBody} from '@tamo/common/components/PageBody'
import {onBackPress} from '@tamo/phone/back-button'
import {StatusBarRoom} from '@tamo/phone/status-bar'
import {WebView, type WebViewHandle, type WebViewMessage} from '@tamo/phone/web-view'
import {colors} from '@tamo/theme/constants'
import {
  Fragment,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {allowedOrigins} from './allowedOrigins'
import {useMediaOperations} from './media'
import {reciveH5Message} from './messages'
import {usePageOperations} from './operations'
import {usePdfOperations} from './pdf'
import {usePreviewOperations} from './preview'
import {useRoomOperations} from './room'
import {Skeleton} from './Skeleton'
import {useScannerOperations} from './scanner'
import type {PageContext, SendMessageToH5} from './types'
import {useUploadOperations} from './uploads'
import {useEventMessages} from './useEventMessages'
import {useOwnScreen} from './useOwnScreen'
import {usePageLoad} from './usePageLoad'
import {useStatusBar} from './useStatusBar'
import {useValuesScript} from './values'

export {simpleUpload} from '@tamo/core/object-storage'
export {AttendanceRoute, BusinessDistrictRoute, PointApplyRoute, PointPlanRoute} from './routes'

export type WebViewPageHandle = {postMessage: SendMessageToH5; reload(): void; goBack(): void}

export type WebViewPageProps = {
  url?: string
  /** Frames that name no operation, and every frame of a foreign page: `nativeEvent.url` tells who sent it. */
  onMessage?: (message: WebViewMessage) => void
  isSafeAreaView?: boolean
  /** The back button is left to the navigator, and the page isn't told. */
  disableBack?: boolean
  /** Set to anything: the back button also closes the screen. */
  backFunction?: unknown
  isStatusBar?: boolean
  /** While its drawer is closed, a preloaded page shares the back button with the navigator. */
  isPreLoad?: boolean
  isDrawerOpen?: boolean
  onLoad?: () => void
  /** In the place of the options of the sheet that picks files. */
  customPickerList?: unknown[]
  /** In the place of `url`. */
  source?: {uri?: string; html?: string}
  renderLoading?: () => ReactNode
  renderError?: () => ReactNode
  ref?: Ref<WebViewPageHandle>
  /** Anything else is for the phones' web view, and wins over the settings here. */
  [other: string]: unknown
}

const webViewSettings = {
  allowsBackForwardNavigationGestures: true,
  javaScriptEnabled: true,
  domStorageEnabled: true,
  thirdPartyCookiesEnabled: true,
  // In a page with "https:", no script with "http:" runs. Pictures show, newer phones fetch them by "https:".
  mixedContentMode: 'compatibility',
  cacheEnabled: false,
  overScrollMode: 'never',
  bounces: false,
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  automaticallyAdjustContentInsets: false,
}

/** A web page of the chain as a screen of the app: it knows who is looking, and can use the phone. */
export function WebViewPage({
  url = '',
  onMessage,
  isSafeAreaView = true,
  disableBack,
  backFunction,
  isStatusBar = true,
  isPreLoad = false,
  isDrawerOpen,
  onLoad,
  customPickerList,
  renderLoading = () => <Skeleton />,
  renderError,
  ref,
  ...others
}: WebViewPageProps) {
  const view = useRef<WebViewHandle>(null)
  const html = others.source?.html
  const address = String(others.source?.uri ?? url ?? '').trim()
  const canOpen = html !== undefined || /^https?:\/\//i.test(address)
  const load = usePageLoad(address)
  const screen = useOwnScreen()
  const insets = useSafeAreaInsets()
  const [origins] = useState(allowedOrigins)
  const values = useValuesScript()

  const sendMessageToH5 = useCallback<SendMessageToH5>((method, data) => {
    if (view.current) view.current.postMessage(JSON.stringify({method, data}))
    else console.log('WebView ref 不存在，无法发送消息')
  }, [])
  useEventMessages(sendMessageToH5)

  useImperativeHandle(ref, () => ({
    postMessage: sendMessageToH5,
    reload: () => (view.current ? view.current.reload() : load.again()),
    goBack: () => view.current?.goBack(),
  }))

  const bar = useStatusBar(isStatusBar)

  const takeBack = useEffectEvent(() => {
    if (!screen.inView()) return false
    // A page that loads, has failed or is foreign can't answer.
    const told = !disableBack && load.listens
    if (told) sendMessageToH5('goBack')
    if (backFunction && screen.close()) return true
    return told && !(isPreLoad && !isDrawerOpen)
  })
  // Anew when its drawer opens: the newest listener is asked first.
  useEffect(() => onBackPress(takeBack), [isPreLoad, isDrawerOpen])

  const page: PageContext = {
    url: address,
    customPickerList,
    sendMessageToH5,
    close: screen.close,
    statusBar: bar,
  }
  const services = {
    own: usePageOperations(page),
    scanner: useScannerOperations(page),
    media: useMediaOperations(page),
    room: useRoomOperations(page),
    uploads: useUploadOperations(page),
    pdf: usePdfOperations(),
    preview: usePreviewOperations(),
  }
  const after = [values, ...Object.values(services).map(({script = ''}) => script)].join('\n;')

  function body() {
    if (!canOpen) return <Failure failed="无法打开这个地址" />
    if (load.failed) return renderError?.() ?? <Failure {...load} />
    return (
      <>
        <WebView
          key={load.attempt}
          ref={view}
          {...(html === undefined ? {url: address} : {html, foreign: true})}
          injection={{origins, before: values, after}}
          native={{
            ...webViewSettings,
            onContentProcessDidTerminate: () => address.includes('sms-h5') || view.current?.reload(),
            ...others,
          }}
          onMessage={message => reciveH5Message(message, {origins, services: Object.values(services), onMessage})}
          onPageChange={load.pageChanged}
          onLoad={() => {
            load.loaded()
            onLoad?.()
          }}
          onError={load.fail}
        />
        {load.loading && renderLoading()}
      </>
    )
  }

  const safeArea = isSafeAreaView && {paddingLeft: insets.left, paddingBottom: insets.bottom}
  return (
    <View style={[styles.page, {paddingRight: insets.right}, safeArea]}>
      {bar.hasOwn ? <StatusBarRoom /> : null}
      <View style={styles.page}>{body()}</View>
      {Object.entries(services).map(([name, service]) => (
        <Fragment key={name}>{service.view}</Fragment>
      ))}
    </View>
  )
}

const Failure = (state: {failed?: string; offline?: boolean; again?: () => Promise<void>}) => (
  <PageBody load={{data: undefined, ...state}}>{() => null}</PageBody>
)

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: colors.white}})
