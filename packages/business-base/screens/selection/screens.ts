import {PageSelector} from '@tamo/common/components/PageSelector'
import type {PageSelectorParams} from '@tamo/common/components/PageSelector/types'
import type {DateRangeParams} from '@tamo/common/widgets/TamoDatePicker'
import type {StoreIdsParams, StoreSelectParams} from '@tamo/common/widgets/TamoSelectStore'
import {type Feature, screensOf} from '@tamo/core/navigation'
import {notHereYet} from '../not-here-yet/screen'
import type {DepartmentSelectParams, OrganizationSelectParams} from './organizations'
import type {FilterTemplateParams} from './templates'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    pageSelector: PageSelectorParams | undefined
    organizationSelect: OrganizationSelectParams | undefined
    departmentSelect: DepartmentSelectParams | undefined
    filterTemplatePage: FilterTemplateParams | undefined
    SelectStore: undefined
    SelectNewStore: undefined
    SelectHouse: undefined
    SelectNewHouse: undefined
    SelectWholeClient: undefined
    SelectRestockingLabel: undefined
    SelectDriver: undefined
    SelectBuyer: undefined
    SelectWholesaleCustomer: undefined
    SelectDistributionLine: undefined
    SelectStoreRetail: undefined
    SelectApplicationHouse: undefined
    SelectGoods: undefined
    SelectNewGoods: undefined
    SelectPurchaseGoods: undefined
    SelectCommodity: undefined
    SelectReceiveOrderGoods: undefined
    SelectReturnOrderGoods: undefined
    SelectApplicationStore: undefined
    SelectReceiveOrderSupplier: undefined
    SelectReturnOrderSupplier: undefined
    SelectErpStockDetail: undefined
    SelectEntryAndExit: undefined
    tamoDatePicker: DateRangeParams
    TamoSelectStore: StoreSelectParams
    ErpSelectStore: StoreSelectParams
    ErpSelectStoreArea: StoreSelectParams
    ErpSelectStoreLabel: StoreSelectParams
    selectStoreH5: StoreIdsParams
    TamoNewPage: {url?: string; title?: string}
  }
}

const screen = screensOf(() => import('.'))
const storeScreen = screensOf(() => import('@tamo/common/widgets/TamoSelectStore'))

export default {
  signedIn: {
    pageSelector: PageSelector,
    organizationSelect: screensOf(() => import('./organizations'))('OrganizationSelect'),
    departmentSelect: screensOf(() => import('./organizations'))('DepartmentTreeSelect'),
    filterTemplatePage: screensOf(() => import('./templates'))('FilterTempate'),
  },
  common: {
    SelectStore: notHereYet,
    SelectNewStore: notHereYet,
    SelectHouse: notHereYet,
    SelectNewHouse: notHereYet,
    SelectWholeClient: notHereYet,
    SelectRestockingLabel: notHereYet,
    SelectDriver: notHereYet,
    SelectBuyer: notHereYet,
    SelectWholesaleCustomer: notHereYet,
    SelectDistributionLine: notHereYet,
    SelectStoreRetail: notHereYet,
    SelectApplicationHouse: notHereYet,
    SelectGoods: notHereYet,
    SelectNewGoods: notHereYet,
    SelectPurchaseGoods: notHereYet,
    SelectCommodity: notHereYet,
    SelectReceiveOrderGoods: notHereYet,
    SelectReturnOrderGoods: notHereYet,
    SelectApplicationStore: notHereYet,
    SelectReceiveOrderSupplier: notHereYet,
    SelectReturnOrderSupplier: notHereYet,
    SelectErpStockDetail: notHereYet,
    SelectEntryAndExit: notHereYet,
    tamoDatePicker: screensOf(() => import('@tamo/common/widgets/TamoDatePicker'))('TamoDatePicker'),
    TamoSelectStore: storeScreen('TamoSelectStore'),
    ErpSelectStore: storeScreen('TamoSelectStore'),
    ErpSelectStoreArea: storeScreen('SelectStoreArea'),
    ErpSelectStoreLabel: storeScreen('SelectStoreLabel'),
    selectStoreH5: storeScreen('SelectStoreByIds'),
    TamoNewPage: screen('TamoNewPage'),
  },
} satisfies Feature
