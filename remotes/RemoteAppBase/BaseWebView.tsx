import type {ComponentType} from 'react'

export default function BaseWebView({route}: {route: {params?: {url?: string}}}) {
  const WebViewPage = __TAMO_COMPONENT__.WebViewPage as ComponentType<{url?: string}>
  return <WebViewPage url={route.params?.url} />
}
