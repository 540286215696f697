/*
 * Fetches menus as JSON from the bundle store, checks them and gets them ready for use. Each
 * getter goes through `load`, which fetches the file and passes the body to a `prepare` function.
 * Those functions refuse a body by throwing, and `load` turns that, like a failed request, into a
 * warning and null. Callers therefore get a whole menu or null, never part of one.
 */
import {http} from '@tamo/core/requests'
import {BuildConfig, settings} from '@tamo/core/settings'
import {entryRoute} from './routeName'
import type {
  ApplicationEntry,
  ApplicationFields,
  BiTabEntry,
  HrsTabEntry,
  RemoteTabGroup,
  SystemEntry,
  TabGroups,
} from './types'

/**
 * Ends without a slash, so the paths added to it begin with one.
 */
const base = `${settings.bundleStoreUrl}/app-router/${BuildConfig.BRANCH_NAME}`

type Fields = Record<string, unknown>

function record(value: unknown, ...texts: string[]) {
  // An array is an object to `typeof` as well, hence the check of its own.
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new Error('Not a record')
  for (const field of texts) {
    // Only the type counts: an empty text passes, while a missing field or null makes the whole
    // menu unusable.
    if (typeof (value as Fields)[field] !== 'string') throw new Error(`Text missing: ${field}`)
  }
  return value as Fields
}

function records(value: unknown, ...texts: string[]) {
  if (!Array.isArray(value)) throw new Error('Not a list')
  return value.map(item => record(item, ...texts))
}

/** Marks an entry as delivered and turns the file name of its picture into an address. */
const delivered = (entry: Fields, folder: string, picture = 'image') => ({
  ...entry,
  source: 'remote' as const,
  [picture]: entry[picture] ? AppRemoteRouter.getRemoteImageUrl(folder, String(entry[picture])) : undefined,
})

/**
 * A group without `children` becomes an empty group, but a child without its `name` field refuses
 * the whole menu.
 */
function tabGroups<Entry>(body: unknown, folder: string, picture: string, name: string) {
  return records(body, 'title').map(group => ({
    ...group,
    children: records(group.children ?? [], name).map(entry => delivered(entry, folder, picture)),
  })) as RemoteTabGroup<Entry>[]
}

function applications(body: unknown): ApplicationFields {
  // Shared by all systems, so a route counts as taken across the whole menu. The first entry in
  // the order of the file keeps its screen.
  const registered = new Set<string>()
  const entriesOf = (system: string, entries: unknown) =>
    records(entries, 'moduleName', 'name', 'route')
      .filter(entry => entry.route)
      .map(fields => {
        const entry = delivered(fields, system.toLowerCase()) as ApplicationEntry
        // Replaces the route from the file before the check below, so the final names are
        // compared.
        entry.route = entryRoute(system, entry)
        // The navigator refuses to hold a screen twice.
        if (registered.has(entry.route)) entry.hiddenStack = true
        // Entries that are hidden already don't claim their route. If a hidden entry and then two
        // open ones share a route, the first open one gets the screen and the second is hidden.
        if (!entry.hiddenStack) registered.add(entry.route)
        return entry
      })
  return Object.fromEntries(Object.entries(record(body)).map(([system, list]) => [system, entriesOf(system, list)]))
}

function tabBars(body: unknown) {
  // Checks only; the body goes on unchanged. Each group needs an `application` list, even if it is
  // empty.
  for (const groups of Object.values(record(body))) records(record(groups).application, 'key', 'title')
  return body as Record<string, TabGroups>
}

/** A menu that can't be had or used is left out as a whole, and the built-in one stays. */
async function load<Menu>(file: string, missing: string, unusable: string, prepare: (body: unknown) => Menu) {
  // A failed request doesn't throw here: it was caught and warned of inside, and arrives as
  // undefined.
  const body = await AppRemoteRouter.fetchRemoteJson(base + file)
  if (!body) {
    console.warn(missing)
    return null
  }
  try {
    // `prepare` has to do its work synchronously, as a promise that fails later would get past
    // this catch.
    return prepare(body)
  } catch (error) {
    console.warn(unusable, error)
    return null
  }
}

/** The menus of the bundle store, which can take the place of the built-in ones. */
const AppRemoteRouter = {
  // The time in `_t` makes each address new, and the headers ask caches to stay out, so a changed
  // menu shows at the next fetch. With `silentJSONParsing` off, a body that isn't JSON ends in the
  // catch instead of coming back as text.
  async fetchRemoteJson(url: string): Promise<unknown> {
    try {
      const {data} = await http({
        url,
        timeout: 10000,
        headers: {'Cache-Control': 'no-cache', Pragma: 'no-cache'},
        params: {_t: Date.now()},
        responseType: 'json',
        transitional: {silentJSONParsing: false},
      })
      return data
    } catch (error) {
      console.warn(`远程JSON请求失败: ${url}`, error)
    }
  },

  // For the folder hrs and the file a.png the address ends in /hrs/images/a.png.
  getRemoteImageUrl: (folder: string, file: string) => `${base}/${folder}/images/${file}`,

  initDir: async () => true,

  getRouter: () => load('/router.json', '获取远程路由失败', '获取动态路由失败', applications),

  getHrsTab: () =>
    load('/hrs/tab.json', '获取远程hrs路由失败', '获取动态hrs路由失败', body =>
      tabGroups<HrsTabEntry>(body, 'hrs', 'image', 'name'),
    ),

  getBiTab: () =>
    load('/bi/tab.json', '获取远程bi路由失败', '获取动态bi路由失败', body =>
      tabGroups<BiTabEntry>(body, 'bi', 'icon', 'title'),
    ),

  getStagingTab: () =>
    load(
      '/base/tab.json',
      '获取远程工作台tab失败',
      '获取动态工作台路由失败',
      body => records(body, 'name', 'value').map(system => delivered(system, 'base')) as SystemEntry[],
    ),

  getStagingTabBar: () => load('/base/tabBar.json', '获取远程工作台tabBar失败', '获取动态工作台路由失败', tabBars),
}

export default AppRemoteRouter
