import {useViewLoad} from '@tamo/common/components/PageBody/useViewLoad'
import {useRef, useState} from 'react'

/** How far the web view has come with an address, and whether the page in it is one of the allowed ones. */
export function usePageLoad(address: string) {
  const {attempt, load, onLoad, onError} = useViewLoad('页面加载失败')
  const [asked, setAsked] = useState(address)
  if (address !== asked) {
    setAsked(address)
    load.again()
  }
  const [page, setPage] = useState({attempt, allowed: false})
  const mountedAt = useRef<number | undefined>(Date.now())

  function loaded() {
    onLoad()
    if (mountedAt.current === undefined) return
    const time = Date.now()
    // The query may hold a ticket.
    console.log('页面加载完成:', {url: address.replace(/[?#].*/, ''), time, duration: time - mountedAt.current})
    mountedAt.current = undefined
  }

  return {
    ...load,
    attempt,
    /** It can be told something. */
    listens: !load.loading && !load.failed && page.attempt === attempt && page.allowed,
    loaded,
    fail: onError,
    pageChanged: (allowed: boolean) => setPage(now => (now.attempt > attempt ? now : {attempt, allowed})),
  }
}
