export type {SelectorOption} from './options'
export {TamoSelector} from './TamoSelector'
export {TamoSelectorNew} from './TamoSelectorNew'
