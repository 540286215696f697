import {navigationRef} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {useHomeStore} from '@tamo/core/stores'
import {installedVersions} from '@tamo/remote/updates'
import {clearVersionCache, updateAllRemoteApp} from '@tamo/remote/versions'

type Route = {name: string; params?: object}
type Place = {person: unknown; tab: number; routes: Route[]}

const KEPT = 'place'
const PATIENCE = 15_000

const rootState = () => navigationRef.current?.getRootState()
const person = () => authModel.state.userInfos.id ?? null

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

/** Answers whether something newer has come for what was installed. */
async function takeReleases() {
  const before = await installedVersions()
  clearVersionCache()
  await updateAllRemoteApp().catch(error => console.error(error))
  const now = await installedVersions()
  return before.some(({version}, place) => version && version !== now[place].version)
}

function notePlace() {
  // The build before may have closed screens that are still to be opened again.
  if (sessionStorage.getItem(KEPT)) return
  const routes: Route[] = rootState()?.routes ?? []
  const lost = routes.findIndex(route => !survives(route))
  const place: Place = {
    person: person(),
    tab: useHomeStore.getState().homeTabIndex,
    routes: routes.slice(0, lost < 0 ? undefined : lost).map(({name, params}) => ({name, params})),
  }
  sessionStorage.setItem(KEPT, JSON.stringify(place))
}

export async function keep() {
  await takeReleases()
  notePlace()
}

async function openKept() {
  const {person: before, tab, routes}: Place = JSON.parse(sessionStorage.getItem(KEPT) ?? '{"routes":[]}')
  const [first, ...rest] = routes
  for (const end = Date.now() + PATIENCE; first && Date.now() < end; await new Promise(done => setTimeout(done, 50))) {
    const state = rootState()
    if (state?.routes[0].name !== first.name) continue
    if (person() !== before) break
    useHomeStore.getState().setHomeTabIndex(tab)
    // One that is gone by now would take the others along.
    const open = rest.filter(({name}) => (state.routeNames as string[]).includes(name))
    if (open.length) {
      navigationRef.current?.resetRoot({routes: [state.routes[0], ...open], index: open.length} as never)
    }
    break
  }
  sessionStorage.removeItem(KEPT)
}

export async function comeBack() {
  // Published while no page was open: this one may have loaded what was there before.
  const newer = takeReleases()
  // Asking takes seconds, in which the person goes on.
  await openKept()
  if (!(await newer)) return
  notePlace()
  location.reload()
}
