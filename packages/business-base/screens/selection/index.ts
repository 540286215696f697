import type {ScreenGroup} from '@tamo/core/navigation'
import {NotHereYet} from '../not-here-yet'

export {
  NotHereYet as DepartmentTreeSelect,
  NotHereYet as FilterTempate,
  NotHereYet as OrganizationSelect,
  NotHereYet as PageSelector,
} from '../not-here-yet'

export const getCommonScreen = (): ScreenGroup => ({
  screenOptions: {headerShown: false},
  screens: {
    SelectStore: NotHereYet,
    SelectNewStore: NotHereYet,
    SelectHouse: NotHereYet,
    SelectNewHouse: NotHereYet,
    SelectWholeClient: NotHereYet,
    SelectRestockingLabel: NotHereYet,
    SelectDriver: NotHereYet,
    SelectBuyer: NotHereYet,
    SelectWholesaleCustomer: NotHereYet,
    SelectDistributionLine: NotHereYet,
    SelectStoreRetail: NotHereYet,
    SelectApplicationHouse: NotHereYet,
    SelectGoods: NotHereYet,
    SelectNewGoods: NotHereYet,
    SelectPurchaseGoods: NotHereYet,
    SelectCommodity: NotHereYet,
    SelectReceiveOrderGoods: NotHereYet,
    SelectReturnOrderGoods: NotHereYet,
    SelectApplicationStore: NotHereYet,
    SelectReceiveOrderSupplier: NotHereYet,
    SelectReturnOrderSupplier: NotHereYet,
    SelectErpStockDetail: NotHereYet,
    SelectEntryAndExit: NotHereYet,
    tamoDatePicker: NotHereYet,
    TamoSelectStore: NotHereYet,
    TamoNewPage: NotHereYet,
  },
})
