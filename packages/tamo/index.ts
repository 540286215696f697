// What remote applications import; inside the house each control is imported by its folder.
export {TOKEN} from '@tamo/theme/foundation'
export {TamoButton, TamoButtonGroup} from './button'
export {TamoText} from './text'
export {TamoAppProvider} from './theme'
export {TamoToast} from './toast'
