export {handleRenderIcon} from './handleRenderIcon'
export {TamoCheckbox, TamoCheckboxGroup} from './TamoCheckbox'
export {TamoCheckboxCustom} from './TamoCheckboxCustom'
