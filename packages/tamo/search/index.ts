export {TamoSearchTheme} from '../theme'
export {TamoSearch, type TamoSearchProps} from './TamoSearch'
