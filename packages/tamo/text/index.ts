export {coverStringAndNodeToNode, coverWords} from './coverStringAndNodeToNode'
export {TamoText, type TamoTextProps} from './TamoText'
export {useIsLine} from './useIsLine'
