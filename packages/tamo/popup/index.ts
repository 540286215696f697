export {TamoPopup, type TamoPopupProps} from './TamoPopup'
