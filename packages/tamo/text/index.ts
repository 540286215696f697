export {coverStringAndNodeToNode} from './coverStringAndNodeToNode'
export {TamoText, type TamoTextProps} from './TamoText'
