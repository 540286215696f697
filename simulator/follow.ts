import {notRunning, phone, signedOut} from './app'

declare const __SIMULATOR__: {build?: number}

const KEPT = 'route'
const PATIENCE = 15_000

/** Shows what was built meanwhile, on the screen that is open. */
async function reload() {
  if (!notRunning()) {
    await phone()
      .takeReleases?.()
      .catch(error => console.error(error))
    // One that the build before has closed is still to be opened.
    if (!sessionStorage.getItem(KEPT)) sessionStorage.setItem(KEPT, JSON.stringify(phone().openedRoute() ?? {}))
  }
  location.reload()
}

async function reopen() {
  const {name, params} = JSON.parse(sessionStorage.getItem(KEPT) ?? '{}')
  const end = Date.now() + PATIENCE
  while (name && name !== 'Home' && Date.now() < end) {
    if (!signedOut() && phone().openedRoute()?.name === 'Home') {
      phone().openRoute(name, params)
      break
    }
    await new Promise(resolve => setTimeout(resolve, 50))
  }
  sessionStorage.removeItem(KEPT)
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
