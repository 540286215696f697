import {authModel} from '@tamo/core/session'
import {showToast} from '@tamo/theme/floating'
import {meets} from './meets'
import type {HasAuthSpec} from './types'

/**
 * Whether the signed-in person meets the requirement at this moment. It may be asked anywhere; a screen that has to
 * follow a change of the rights calls `useRights`.
 *
 * @param toast tell the person which right is missing
 * @param appType system that a [path, action] right has to belong to
 */
export const hasRight = (spec?: HasAuthSpec | null, toast = false, appType?: string) =>
  meets(spec, authModel.state.userInfos, appType, toast ? text => showToast(text) : undefined)
