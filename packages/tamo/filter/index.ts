export {mergeProps} from './mergeProps'
export {TamoFilter} from './TamoFilter'
export {TamoFilterDatePick} from './TamoFilterDatePick'
export {TamoFilterTemplate} from './TamoFilterTemplate'
