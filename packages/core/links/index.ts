import {settings} from '@tamo/core/settings'
import {links} from '@tamo/phone/links'
import {useEffect, useRef} from 'react'

type Query = Record<string, string>

const decoded = (text: string) => {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '))
  } catch {
    return text
  }
}

/** Reads a link of the app's own scheme, such as "tamo://approval?id=1". */
function readLink(address: string): {route: string; query: Query} | undefined {
  const [, scheme, route, search = ''] = /^([^:]+):\/\/([^/?#]*)[^?#]*(?:\?([^#]*))?/.exec(address) ?? []
  if (scheme?.toLowerCase() !== settings.linkScheme) return
  const pairs = search.split('&').filter(Boolean)
  const query = Object.fromEntries(
    pairs.map(pair => {
      const [name, ...value] = pair.split('=')
      return [decoded(name), decoded(value.join('='))]
    }),
  )
  return {route, query}
}

/** Whether the app was opened by one of its own links. */
export async function hasInitialUrlScheme(): Promise<boolean> {
  return Boolean(readLink((await links.initial()) ?? ''))
}

/** Handles the links of one route, the one that opened the app included. */
export function useUrlScheme<Own = Query>(route: string, handler: (query: Own) => void) {
  const latest = useRef(handler)
  latest.current = handler
  useEffect(() => {
    const take = (address: string | null) => {
      const link = readLink(address ?? '')
      if (link?.route === route) latest.current(link.query as Own)
    }
    links.initial().then(take, error => console.warn('the opening link could not be read', error))
    return links.listen(take)
  }, [route])
}
