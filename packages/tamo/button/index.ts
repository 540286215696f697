export {TamoButton, type TamoButtonProps} from './TamoButton'
export {TamoButtonGroup, type TamoButtonGroupProps} from './TamoButtonGroup'
