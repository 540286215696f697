// The business widgets that remote applications import; inside the house each is imported by its folder.
export {TamoCardTabs} from './TamoCardTabs'
export {TamoDatePicker} from './TamoDatePicker'
export {TamoSelectDate} from './TamoSelectDate'
export {TamoSelectDateChange} from './TamoSelectDateChange'
export {TamoCard} from './TamoCard'
export {TamoOrderCard} from './TamoOrderCard'
