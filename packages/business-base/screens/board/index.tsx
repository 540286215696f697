import {authModel} from '@tamo/core/session'
import {whichPhone} from '@tamo/phone/device'
import {on} from '@tamo/phone/events'
import type {WebViewMessage} from '@tamo/phone/web-view'
import {useCallback, useEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {WebViewPage, type WebViewPageHandle} from '../../web-page'
import {boardAddress, rightsAskedFor} from './page'

/** The group's sales analysis, a page of the chain's own web. */
export function BoardScreen({route}: {route?: {params?: {isNavBar?: unknown}}}) {
  const page = useRef<WebViewPageHandle>(null)
  const {top} = useSafeAreaInsets()

  useEffect(() => on('BoardRefresh', () => page.current?.reload()), [])

  const answer = useCallback(({nativeEvent: {data, url}}: WebViewMessage) => {
    const rights = rightsAskedFor(data, url, authModel.state.userInfos.authorities)
    if (rights) page.current?.postMessage('authList', rights)
  }, [])

  // Only on iOS is the page told the inset, and keeps clear of it by itself.
  return (
    <View style={[styles.page, {paddingTop: whichPhone() === 'ios' ? 0 : top}]}>
      <WebViewPage
        isStatusBar={false}
        disableBack
        isSafeAreaView={false}
        ref={page}
        url={boardAddress(route?.params?.isNavBar)}
        onMessage={answer}
      />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: '#fff'}})
