export type {FormInstance} from 'rc-field-form'
export type {FormItemProps} from './FormItem'
export {FormSettingProvider} from './settings'
export {TamoForm, type TamoFormHandle, type TamoFormProps} from './TamoForm'
