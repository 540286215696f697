import {authModel} from '@tamo/core/session'
import {on} from '@tamo/phone/events'
import {WebView, type WebViewHandle, type WebViewMessage} from '@tamo/phone/web-view'
import {useCallback, useEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {answerPage, boardAddress} from './page'

/** The group's sales analysis, a page of the chain's own web. */
export function BoardScreen({route}: {route?: {params?: {isNavBar?: unknown}}}) {
  const page = useRef<WebViewHandle>(null)
  const {top} = useSafeAreaInsets()

  useEffect(() => on('BoardRefresh', () => page.current?.reload()), [])

  const answer = useCallback(({nativeEvent: {data, url}}: WebViewMessage) => {
    const text = answerPage(data, url, authModel.state.userInfos.authorities)
    if (text) page.current?.postMessage(text)
  }, [])

  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <WebView ref={page} url={boardAddress(route?.params?.isNavBar)} onMessage={answer} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: '#fff'}})
