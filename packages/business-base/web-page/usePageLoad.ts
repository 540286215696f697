import {useRef, useState} from 'react'

type Load = {address: string; attempt: number; stage: 'loading' | 'shown' | 'failed'; allowed: boolean}

const beginning = (address: string, attempt: number): Load => ({address, attempt, stage: 'loading', allowed: false})

/** How far the web view has come with an address, and whether the page in it is one of the allowed ones. */
export function usePageLoad(address: string) {
  const [load, setLoad] = useState(beginning(address, 0))
  if (load.address !== address) setLoad(beginning(address, load.attempt + 1))
  const mountedAt = useRef<number | undefined>(Date.now())

  // A web view may still report after its failure, or after another has taken its place.
  const change = (fields: Partial<Load>) =>
    setLoad(now => (now.attempt === load.attempt && now.stage !== 'failed' ? {...now, ...fields} : now))

  function loaded() {
    change({stage: 'shown'})
    if (mountedAt.current === undefined) return
    const time = Date.now()
    // The query may hold a ticket.
    console.log('页面加载完成:', {url: address.replace(/[?#].*/, ''), time, duration: time - mountedAt.current})
    mountedAt.current = undefined
  }

  return {
    ...load,
    loaded,
    fail: () => change({stage: 'failed'}),
    pageChanged: (allowed: boolean) => change({allowed}),
    again: async () => setLoad(now => beginning(now.address, now.attempt + 1)),
  }
}
