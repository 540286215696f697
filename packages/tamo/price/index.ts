export {formatValue} from './formatValue'
export {TamoPrice, type TamoPriceProps} from './TamoPrice'
