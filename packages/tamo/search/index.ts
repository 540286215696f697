export {TamoSearchTheme} from '../theme'
export {TamoSearch} from './TamoSearch'
