// The business widgets that remote applications import; inside the house each is imported by its folder.

export {TamoCard} from './TamoCard'
export {TamoCardTabs} from './TamoCardTabs'
export {TamoDatePicker} from './TamoDatePicker'
export {TamoFlatList} from './TamoFlatList'
export {TamoOrderCard} from './TamoOrderCard'
export {TamoScanCode} from './TamoScanCode'
export {TamoSelectDate} from './TamoSelectDate'
export {TamoSelectDateChange} from './TamoSelectDateChange'
export {TamoSmallLoading} from './TamoSmallLoading'
export {TamoStoreText} from './TamoStoreText'
export {TamoToggle} from './TamoToggle'
export {TamoToggleChange} from './TamoToggleChange'
