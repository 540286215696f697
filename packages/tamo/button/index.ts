export {TamoButton} from './TamoButton'
export {TamoButtonGroup} from './TamoButtonGroup'
