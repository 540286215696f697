import {uId} from '@tamo/core/utilities'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {createSelectors} from './createSelectors'
import {setters} from './setters'

const fields = {
  isShow: false,
  isKmsFollowUser: {is_normal_client_follow: false, is_potential_clinet_follow: false},
}

/** The business system that the grids of favourites work for. */
export const useWorkbenchSystemStore = createSelectors(
  create(
    combine({...fields, system: 'ERP', times: 1 as number | string}, set => ({
      ...setters(fields, set),
      /** `times` changes even when the same system is chosen again. */
      setSystem: (system: string) => set({system, times: uId()}),
    })),
  ),
)
