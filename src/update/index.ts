export {ProgressBar} from './ProgressBar'
export {TamoUpdate} from './TamoUpdate'
export {Updates} from './Updates'
