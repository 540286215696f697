import {authModel} from '@tamo/core/session'

/** The rights of the signed-in person. Draws the screen again when they change, so that it asks `hasRight` anew. */
export const useRights = () => authModel.use(state => state.userInfos.authorities)
