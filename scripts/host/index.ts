import {startServices} from '../../backend'
import type {ServedBundleStore} from '../../backend/bundle-store'
import {files} from '../../backend/files'
import {type Service, serve} from '../../backend/http'
import type {Sessions} from '../../backend/identity'
import {people} from '../../backend/seed/people'
import {root} from '../build/browser.mjs'
import {lastingStore} from '../build/publish'
import {buildSettings} from '../build/settings.mjs'

const accounts = people.map(({role, password, profile: {company_id, account, tel}}) => ({
  role,
  company: String(company_id),
  account,
  password,
  tel,
}))

const script = (text: string) => ({headers: {'content-type': 'text/javascript; charset=utf-8'}, body: text})

/** The page that plays the phone, and the bare app below "/app/". */
const pages = ({url}: {url: string}): Service[] => [
  ({path}) =>
    path === '/settings.js'
      ? script(`globalThis.__SETTINGS__ = ${JSON.stringify(buildSettings({services: url}))}`)
      : undefined,
  ({path}) =>
    path === '/accounts.js' ? script(`globalThis.__SIMULATOR__ = ${JSON.stringify({accounts})}`) : undefined,
  files(`${root}/out/web`, '/app/'),
  files(`${root}/out/simulator`, '/'),
]

/** Pictures that the app loads from the chain's file server. */
const pictures = files(`${root}/packages/common/assets/remote`, '/host-app-tamo/remote-assets/prod/assets/')

/** Delivered menus show the same pictures as the built-in ones. */
const menuPictures: Service = call => {
  const [, picture] = /^\/app-router\/[^/]+\/[^/]+\/images\/(.+)$/.exec(call.path) ?? []
  const path = `/host-app-tamo/remote-assets/prod/assets/packages/common/src/${picture}`
  return picture ? pictures({...call, path}) : undefined
}

type Options = {
  servicesPort?: number
  store?: ServedBundleStore
  /** Where people open the app, if not here. */
  appUrl?: string
  sessions?: Sessions
}

/** Starts the services, on the wanted port or the next free one, and the pages. */
export async function startHost({servicesPort = 0, store = lastingStore(), appUrl, sessions}: Options = {}) {
  const services = await startServices({
    settings: buildSettings(),
    port: servicesPort,
    more: [store.service, menuPictures, pictures],
    sessions,
  })
  const page = await serve(pages(services))
  services.trustApp(appUrl ?? page.url)
  return {
    url: page.url,
    services,
    store,
    close: () => Promise.all([page.close(), services.close()]),
  }
}
