export {TamoRadioSelect, type TamoRadioSelectHandle} from './TamoRadioSelect'
export type {RadioSelectPage} from './useItemPages'
