export {TamoTabs} from './TamoTabs'
export {TamoTabsButton} from './TamoTabsButton'
