export {checkAtStart} from './checkAtStart'
export {ProgressBar, type ProgressBarProps} from './ProgressBar'
export {TamoUpdate} from './TamoUpdate'
