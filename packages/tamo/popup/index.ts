export {TamoPopup} from './TamoPopup'
