export {TamoInput, type TamoInputProps} from './TamoInput'
export {TamoTextArea, type TamoTextAreaProps} from './TamoTextArea'
export {TextField, type TextFieldProps} from './TextField'
