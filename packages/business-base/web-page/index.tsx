import {rootNavigation} from '@tamo/core/navigation'
import {WebView, type WebViewHandle, type WebViewMessage} from '@tamo/phone/web-view'
import {Fragment, useRef} from 'react'
import {View} from 'react-native'
import {useMediaOperations} from './media'
import {usePageOperations} from './operations'
import {useRoomOperations} from './room'
import type {PageContext} from './types'

export function WebViewPage({url}: {url: string}) {
  const view = useRef<WebViewHandle>(null)
  const page: PageContext = {
    url,
    sendMessageToH5: (method, data) => view.current?.postMessage(JSON.stringify({method, data})),
    close: rootNavigation.goBack,
    dropStatusBar() {},
  }
  const services = {own: usePageOperations(page), media: useMediaOperations(page), room: useRoomOperations(page)}

  function reciveH5Message({nativeEvent}: WebViewMessage) {
    const {method, data} = JSON.parse(nativeEvent.data)
    for (const {operations} of Object.values(services)) operations[method]?.(data)
  }

  return (
    <View style={{flex: 1}}>
      <WebView ref={view} url={url} onMessage={reciveH5Message} />
      {Object.entries(services).map(([name, service]) => (
        <Fragment key={name}>{service.view}</Fragment>
      ))}
    </View>
  )
}
