export {coverStringAndNodeToNode, coverWords} from './coverStringAndNodeToNode'
export {isBlank, isWord, partsIn} from './parts'
export {TamoText, type TamoTextProps} from './TamoText'
export {useIsLine} from './useIsLine'
