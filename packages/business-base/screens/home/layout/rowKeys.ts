import type {HomeModuleEntry} from '@tamo/core/stores'

/** Keys that stay with their modules when these move, though a layout may hold one module twice. */
export const rowKeys = (entries: HomeModuleEntry[]) =>
  entries.map(({key}, index) => `${key} ${entries.slice(0, index).filter(entry => entry.key === key).length}`)
