import type {AccountDiyData, HomeModuleEntry, PageDiyRecord} from '@tamo/core/stores'
import {filterBByA, filterByCustomData, mergedArray} from '@tamo/core/utilities'
import {HomeModuleData} from './catalogue'

/** An entry without a key costs its own place, not the page. */
const entriesOf = (list: unknown): HomeModuleEntry[] =>
  Array.isArray(list) ? list.filter(entry => typeof entry?.key === 'string') : []

/** Entries of a record, with what the catalogue knows of them: a test of rights, for one, can't be stored. */
export const overCatalogue = (entries: HomeModuleEntry[]): HomeModuleEntry[] =>
  filterByCustomData(HomeModuleData(), entries)

function chosen(defaults: HomeModuleEntry[], version: unknown, account?: AccountDiyData | null) {
  if (!Array.isArray(account?.data)) return defaults
  // What an account has arranged counts only for the position's layout that it was chosen from.
  return filterBByA(HomeModuleData(), account.version === version ? entriesOf(account.data) : defaults)
}

/** The layout fields of the home store, from the records of the position and of the account. */
export function resolveLayout(position?: PageDiyRecord | null, account?: AccountDiyData | null) {
  const defaults = entriesOf(position?.value?.default?.data)
  const offered = entriesOf(position?.value?.self?.data)
  const shown = overCatalogue(chosen(defaults, position?.row_version, account))
  return {
    defaultCustomModule: defaults,
    customModuleVersion: position?.row_version ?? '',
    userComponentData: offered.map(({key}) => key),
    internalDataSource: mergedArray(
      HomeModuleData().map(entry => ({...entry})),
      offered.map(({image: _, ...entry}) => entry),
    ),
    customModule: shown,
    internalSelectData: shown,
  }
}
