import {navigationRef} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {useHomeStore} from '@tamo/core/stores'
import {clearVersionCache, updateAllRemoteApp} from '@tamo/remote/versions'
import type {Build} from './changes'

type Route = {name: string; params?: object}
type Place = {person: unknown; tab: number; routes: Route[]}

declare const __BUILD__: Build

const KEPT = 'place'
const PATIENCE = 15_000

const rootRoutes = (): Route[] => navigationRef.current?.getRootState()?.routes ?? []

/** Functions and circles, which only the running app can hand to a screen, are lost with it. */
function survives({params}: Route) {
  try {
    JSON.stringify(params, (_, value) => {
      if (typeof value === 'function') throw new Error('a function')
      return value
    })
    return true
  } catch {
    return false
  }
}

function place(): Place | undefined {
  const [home, ...routes] = rootRoutes()
  if (home?.name !== 'Home') return
  const lost = routes.findIndex(route => !survives(route))
  const kept = lost < 0 ? routes : routes.slice(0, lost)
  return {
    person: authModel.state.userInfos.id,
    tab: useHomeStore.getState().homeTabIndex,
    routes: kept.map(({name, params}) => ({name, params})),
  }
}

/** Shows what was built meanwhile, where the person was. */
async function reload(page: Window) {
  clearVersionCache()
  await updateAllRemoteApp().catch(error => console.error(error))
  // The build before may have closed screens that are still to be opened again.
  const kept = sessionStorage.getItem(KEPT) ?? JSON.stringify(place())
  if (kept) sessionStorage.setItem(KEPT, kept)
  page.location.reload()
}

async function comeBack({person, tab, routes}: Place) {
  for (const end = Date.now() + PATIENCE; Date.now() < end; await new Promise(done => setTimeout(done, 50))) {
    const [home] = rootRoutes()
    if (home?.name !== 'Home') continue
    if (authModel.state.userInfos.id !== person) break
    useHomeStore.getState().setHomeTabIndex(tab)
    if (routes.length) navigationRef.current?.resetRoot({routes: [home, ...routes], index: routes.length} as never)
    break
  }
  sessionStorage.removeItem(KEPT)
}

const kept = sessionStorage.getItem(KEPT)
if (kept) comeBack(JSON.parse(kept))

new EventSource('/changes').onmessage = ({data}) => {
  const {number, frame}: Build = JSON.parse(data)
  if (number !== __BUILD__.number) reload(frame === __BUILD__.frame ? window : window.parent)
}
