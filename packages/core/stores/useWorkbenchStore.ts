/*
 * Keeps the workbench's search, its quick access choice and its editing state, where a reset
 * spares the editing part.
 */
import {personal} from '@tamo/core/session'
import type {GivenValue} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {setters} from './setters'

const search = {
  isSearch: false,
  name: '',
  selectSystem: 'RECENT',
  isItemLongPressActive: false,
  swiperPics: [] as GivenValue[],
  /** Route names of the person's own choice of applications, in their order. */
  quickAccessApps: [] as string[],
  whList: [] as GivenValue[],
}

/**
 * What is added to `search` is reset by `resetStore`; what is added here is reset too, unless it
 * is taken out there by name.
 */
const fields = {...search, isEdit: false, departData: [] as GivenValue[]}

export const useWorkbenchStore = personal(
  create(
    combine(fields, (set, _, api) => ({
      ...setters(fields, set),
      resetStore() {
        const {isEdit, departData, ...start} = api.getInitialState()
        set(start)
      },
    })),
  ),
)
