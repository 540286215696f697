import {notRunning, phone, signedOut} from './app'

declare const __SIMULATOR__: {build?: number}

const KEPT = 'route'
const PATIENCE = 15_000

/** Shows what was built meanwhile, on the screen that is open. */
async function reload() {
  if (!notRunning()) {
    await phone()
      .takeReleases()
      .catch(error => console.error(error))
    sessionStorage.setItem(KEPT, JSON.stringify(phone().openedRoute() ?? {}))
  }
  location.reload()
}

async function reopen() {
  const {name, params} = JSON.parse(sessionStorage.getItem(KEPT) ?? '{}')
  sessionStorage.removeItem(KEPT)
  if (!name || name === 'Home' || name === 'Login') return
  for (const end = Date.now() + PATIENCE; Date.now() < end; ) {
    if (!signedOut() && phone().openedRoute()?.name === 'Home') return phone().openRoute(name, params)
    await new Promise(resolve => setTimeout(resolve, 50))
  }
}

/** While `npm start` runs, it tells of each build. */
export function followBuilds() {
  const {build} = __SIMULATOR__
  if (!build) return
  reopen()
  new EventSource('/changes').onmessage = ({data}) => {
    if (Number(data) !== build) reload()
  }
}
