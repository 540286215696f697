export {TamoButton, type TamoButtonProps} from './TamoButton'
export {TamoButtonGroup} from './TamoButtonGroup'
