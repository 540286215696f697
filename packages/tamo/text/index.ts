export {coverStringAndNodeToNode, coverWords} from './coverStringAndNodeToNode'
export {hasWords} from './parts'
export {TamoText, type TamoTextProps} from './TamoText'
