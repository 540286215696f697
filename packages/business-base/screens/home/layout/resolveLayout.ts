import type {AccountDiyData, PageDiyRecord} from '@tamo/core/requests/endpoints'
import type {HomeModuleEntry} from '@tamo/core/stores'
import {filterBByA, filterByCustomData, mergedArray} from '@tamo/core/utilities'
import {HomeModuleData} from './catalogue'

const labels = new Map(HomeModuleData().map(({key, label}) => [key, label]))

/** A null says nothing. Laid over the catalogue, it would take away the rights that a module asks for. */
const withoutNulls = (entry: HomeModuleEntry) =>
  Object.fromEntries(Object.entries(entry).filter(([, value]) => value !== null)) as HomeModuleEntry

/** An entry without a key costs its own place, not the page. Pictures come with the app: a stored address may be old. */
const entriesOf = (list: unknown): HomeModuleEntry[] =>
  (Array.isArray(list) ? list : [])
    .filter(entry => typeof entry?.key === 'string')
    .map(withoutNulls)
    .map(({image: _, label, ...entry}) => ({
      ...entry,
      label: (typeof label === 'string' && label) || labels.get(entry.key) || entry.key,
    }))

/** Entries of a record, with what the catalogue knows of them: a test of rights, for one, can't be stored. */
export const overCatalogue = (entries: HomeModuleEntry[]): HomeModuleEntry[] =>
  filterByCustomData(HomeModuleData(), entries)

function chosen(defaults: HomeModuleEntry[], version: unknown, account?: AccountDiyData | null) {
  if (!Array.isArray(account?.data)) return defaults
  // What an account has arranged counts only for the position's layout that it was chosen from.
  return filterBByA(HomeModuleData(), (account.version ?? '') === version ? entriesOf(account.data) : defaults)
}

/** The layout fields of the home store, from the records of the position and of the account. */
export function resolveLayout(position?: PageDiyRecord | null, account?: AccountDiyData | null) {
  const defaults = entriesOf(position?.value?.default?.data)
  const offered = entriesOf(position?.value?.self?.data)
  const version = position?.row_version ?? ''
  const shown = overCatalogue(chosen(defaults, version, account))
  return {
    defaultCustomModule: defaults,
    customModuleVersion: version,
    userComponentData: offered.map(({key}) => key),
    internalDataSource: mergedArray(
      HomeModuleData().map(entry => ({...entry})),
      offered,
    ),
    customModule: shown,
    internalSelectData: shown,
  }
}
