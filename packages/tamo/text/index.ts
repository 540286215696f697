export {TamoText, type TamoTextProps} from './TamoText'
export {semiBoldWeight} from './weight'
