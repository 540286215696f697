/** Old lists hold display names in the place of routes. */
export const containsChinese = (text: string) => /[\u4e00-\u9fa5]/.test(text)

/** A stored text may be only a part of its route. */
export const isPartOf = (route: string, name: string) => Boolean(name) && !containsChinese(name) && route.includes(name)

const isRoute = (name: string) => /^RemoteApp\w+\./.test(name)

/**
 * The entry of the list that stands for an application. A whole route within this one is likelier another's, and never
 * counts for a tile that comes with its `displayName`: that one may not be in the list at all.
 */
export function storedText(names: string[], route: string, displayName?: string) {
  const parts = names.filter(name => isPartOf(route, name)).sort((a, b) => b.length - a.length)
  const whole = [route, displayName].find(text => text && names.includes(text))
  return whole ?? parts.find(name => !isRoute(name)) ?? (displayName ? undefined : parts.at(0))
}

/** Gives a list the order of a grid that was drawn from `seen`. What has come or gone since then stays so. */
export const inOrder = (routes: string[], seen: string[]) => (names: string[]) => [
  ...routes.filter(route => names.some(name => name === route || name === storedText(seen, route))),
  ...names.filter(name => !seen.includes(name)),
]
