// The business widgets that remote applications import; inside the house each is imported by its folder.

export {HomeCard} from './HomeCard'
export {
  XFFilterDetailPickingStatus,
  XFFilterPickingStatus,
  XFFilterPlatoonStatus,
  XFFilterTimeRange,
  XFFilterVerificationStatus,
} from './OptionFilters'
export {XFFilterBuyer, XFFilterCommodity, XFFilterHouse, XFFilterStore} from './PickerFilters'
export {SelectStoreIcon} from './SelectStoreIcon'
export {TamoCard} from './TamoCard'
export {TamoCardTabs} from './TamoCardTabs'
export {TamoCommApp} from './TamoCommApp'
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
export {XFBottomUser} from './XFBottomUser'
export {XFChangeUnit} from './XFChangeUnit'
export {XFModalAdjustUnit} from './XFModalAdjustUnit'
export {XFModalSelectDate} from './XFModalSelectDate'
export {XFRefreshList} from './XFRefreshList'
