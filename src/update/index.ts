export {checkAtStart} from './checkAtStart'
export {ProgressBar} from './ProgressBar'
export {TamoUpdate} from './TamoUpdate'
