import {create} from '@tamo/theme/stores'
import {combine} from './combine'

export const useRefreshStore = create(
  combine({refresh: 1, homeRefresh: 1}, set => ({
    /** Asks the screen that a return leads to for fresh data. */
    setRefresh: () => set(({refresh}) => ({refresh: refresh + 1})),
    /** Closes every open screen and begins the root stack anew. */
    setHomeRefresh: () => set(({homeRefresh}) => ({homeRefresh: homeRefresh + 1})),
    resetStore: () => set({refresh: 1}),
  })),
)
