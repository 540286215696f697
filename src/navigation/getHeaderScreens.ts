import {getCommonScreen} from '@tamo/business-base/screens/selection'
import {getMineScreen} from '@tamo/business-base/screens/settings'
import {getStagingScreen} from '@tamo/business-base/screens/workbench'
import {getBaseScreen} from './getBaseScreen'

/** The host's own screens besides those of the catalogue, in their order. */
export const getHeaderScreens = () => [getMineScreen, getCommonScreen, getStagingScreen, getBaseScreen]
