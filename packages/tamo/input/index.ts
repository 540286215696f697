export {TamoInput, type TamoInputProps} from './TamoInput'
export {TamoTextArea} from './TamoTextArea'
export {TextField, type TextFieldProps} from './TextField'
