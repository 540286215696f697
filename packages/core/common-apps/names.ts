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

/**
 * Puts a dragged tile behind the one that it was dropped behind. `routes` is the grid in its new order, drawn from
 * `seen`: what has come, gone or moved since then stays so, and what the grid didn't show goes.
 */
export function withMoved(dragged: string, routes: string[], seen: string[]) {
  const shown = new Map(routes.map(route => [storedText(seen, route), route]))
  return (names: string[]) => {
    const kept = new Set(names.flatMap(name => (seen.includes(name) ? (shown.get(name) ?? []) : name)))
    if (!kept.delete(dragged)) return [...kept]
    const others = [...kept]
    const ahead = routes.slice(0, routes.indexOf(dragged)).filter(route => kept.has(route))
    const place = others.indexOf(ahead.at(-1) ?? '') + 1
    return [...others.slice(0, place), dragged, ...others.slice(place)]
  }
}
