import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {setters} from './setters'

const search = {
  isSearch: false,
  name: '',
  selectSystem: 'RECENT',
  isItemLongPressActive: false,
  swiperPics: [] as unknown[],
  /** Route names of the person's own choice of applications, in their order. */
  quickAccessApps: [] as string[],
  whList: [] as unknown[],
}

const fields = {...search, isEdit: false, departData: [] as unknown[]}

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
