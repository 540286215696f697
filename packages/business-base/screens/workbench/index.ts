import type {ScreenGroup} from '@tamo/core/navigation'
import {NotHereYet} from '../not-here-yet'

export {NotHereYet as AppSearchScreen} from '../not-here-yet'
export {Staging} from './Staging'

export const getStagingScreen = (): ScreenGroup => ({
  screenOptions: {headerShown: false},
  screens: {ApplicationManage: NotHereYet},
})
