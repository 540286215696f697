import {network} from '@tamo/phone/network'
import {WebView, type WebViewProps} from '@tamo/phone/web-view'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {PageBody} from '../PageBody'

type WebPageBodyProps = {url: string} & Pick<WebViewProps, 'reading' | 'native'>

/** A web page as the body of a screen, or why it isn't there. */
export const WebPageBody = (page: WebPageBodyProps) =>
  /^https?:\/\//i.test(page.url) ? <Page key={page.url} {...page} /> : <Notice failed="无法打开这个地址" />

type NoticeProps = {loading?: boolean; failed?: string; offline?: boolean; again?: () => Promise<void>}

const Notice = (state: NoticeProps) => <PageBody load={{data: undefined, ...state}}>{() => null}</PageBody>

function Page({url, reading, native}: WebPageBodyProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  const [online, setOnline] = useState(true)
  const [attempt, setAttempt] = useState(0)

  const again = async () => {
    setState('loading')
    setAttempt(attempt + 1)
  }

  useEffect(() => network.listen(setOnline), [])
  const [wasOnline, setWasOnline] = useState(online)
  if (online !== wasOnline) {
    setWasOnline(online)
    // Also in the place of a load that began without network and has yet to fail.
    if (online && state !== 'shown') again()
  }

  if (state === 'failed') return <Notice failed="页面加载失败" offline={!online} again={again} />
  return (
    <>
      <WebView
        key={attempt}
        url={url}
        reading={reading}
        native={native}
        onLoad={() => setState(now => (now === 'failed' ? now : 'shown'))}
        onError={() => setState('failed')}
      />
      {/* Hides nothing: a page that waits for its last picture can be read already. */}
      {state === 'loading' && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <Notice loading />
        </View>
      )}
    </>
  )
}
