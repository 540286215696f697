export {coverStringAndNodeToNode, hasWords} from './coverStringAndNodeToNode'
export {TamoText, type TamoTextProps} from './TamoText'
