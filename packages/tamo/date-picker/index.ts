export {
  coverDateRangeValue,
  coverDateRangeValueToString,
  coverDateRangeValueType,
  DefaultDateRangeOptionsValue,
} from './quickRanges'
export {TamoDatePicker} from './TamoDatePicker'
export {TamoDatePickerView} from './TamoDatePickerView'
export {TamoDateRangePicker, type TamoDateRangePickerProps} from './TamoDateRangePicker'
