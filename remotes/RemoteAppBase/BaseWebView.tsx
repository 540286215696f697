import {PageWrapper} from '@tamo/common'
import type {ComponentType} from 'react'
import type {RemoteScreenProps} from '../types'

type Params = {title?: string; url?: string; onBack?: unknown}

/** Any web page under a title. With `onBack`, the back button closes it whatever the page says. */
export default function BaseWebView({route}: RemoteScreenProps) {
  const {title, url, onBack} = (route?.params ?? {}) as Params
  const WebViewPage = __TAMO_COMPONENT__.WebViewPage as ComponentType<{url?: string; backFunction?: unknown}>
  return (
    <PageWrapper title={title}>
      <WebViewPage url={url} backFunction={onBack} />
    </PageWrapper>
  )
}
