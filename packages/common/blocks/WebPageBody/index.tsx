import {WebView, type WebViewProps} from '@tamo/phone/web-view'
import {StyleSheet, View} from 'react-native'
import {PageBody} from '../../components/PageBody'
import {useViewLoad} from '../../components/PageBody/useViewLoad'

type WebPageBodyProps = {url: string} & Pick<WebViewProps, 'reading' | 'native'>

/** A web page as the body of a screen, or why it isn't there. */
export const WebPageBody = (page: WebPageBodyProps) =>
  /^\s*https?:\/\//i.test(page.url) ? <Page key={page.url} {...page} /> : <Notice failed="无法打开这个地址" />

type NoticeProps = {loading?: boolean; failed?: string; offline?: boolean; again?: () => Promise<void>}

const Notice = (state: NoticeProps) => <PageBody load={{data: undefined, ...state}}>{() => null}</PageBody>

function Page({url, reading, native}: WebPageBodyProps) {
  const {attempt, load, onLoad, onError} = useViewLoad('页面加载失败')
  if (load.failed) return <Notice {...load} />
  return (
    <>
      <WebView key={attempt} url={url} reading={reading} native={native} onLoad={onLoad} onError={onError} />
      {/* Hides nothing: a page that waits for its last picture can be read already. */}
      {load.loading && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <Notice loading />
        </View>
      )}
    </>
  )
}
