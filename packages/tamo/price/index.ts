export {formatValue} from './formatValue'
export {TamoPrice} from './TamoPrice'
