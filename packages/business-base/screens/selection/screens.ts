import {PageSelector} from '@tamo/common/components/PageSelector'
import type {PageSelectorParams} from '@tamo/common/components/PageSelector/types'
import type {DateRangeParams} from '@tamo/common/widgets/TamoDatePicker'
import type {StoreIdsParams, StoreSelectParams} from '@tamo/common/widgets/TamoSelectStore'
import {type Feature, screensOf} from '@tamo/core/navigation'
import type {SelectRouteParams} from '@tamo/core/selection'
import type {DepartmentSelectParams, OrganizationSelectParams} from './organizations'
import type {FilterTemplateParams} from './templates'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    pageSelector: PageSelectorParams | undefined
    organizationSelect: OrganizationSelectParams | undefined
    departmentSelect: DepartmentSelectParams | undefined
    filterTemplatePage: FilterTemplateParams | undefined
    SelectStore: SelectRouteParams | undefined
    SelectNewStore: SelectRouteParams | undefined
    SelectHouse: SelectRouteParams | undefined
    SelectNewHouse: SelectRouteParams | undefined
    SelectWholeClient: SelectRouteParams | undefined
    SelectRestockingLabel: SelectRouteParams | undefined
    SelectDriver: SelectRouteParams | undefined
    SelectBuyer: SelectRouteParams | undefined
    SelectWholesaleCustomer: SelectRouteParams | undefined
    SelectDistributionLine: SelectRouteParams | undefined
    SelectStoreRetail: SelectRouteParams | undefined
    SelectApplicationHouse: SelectRouteParams | undefined
    SelectGoods: SelectRouteParams | undefined
    SelectNewGoods: SelectRouteParams | undefined
    SelectPurchaseGoods: SelectRouteParams | undefined
    SelectCommodity: SelectRouteParams | undefined
    SelectReceiveOrderGoods: SelectRouteParams | undefined
    SelectReturnOrderGoods: SelectRouteParams | undefined
    SelectApplicationStore: SelectRouteParams | undefined
    SelectReceiveOrderSupplier: SelectRouteParams | undefined
    SelectReturnOrderSupplier: SelectRouteParams | undefined
    SelectErpStockDetail: SelectRouteParams | undefined
    SelectEntryAndExit: SelectRouteParams | undefined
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
const selection = screensOf(() => import('./lists'))('SelectionScreen')
const titled = (title: string) => ({title, component: selection})
const storeScreen = screensOf(() => import('@tamo/common/widgets/TamoSelectStore'))

/** Their parameters say which request they send, so a notification may open none of them. */
const withGivenRequest = {
  signedIn: {
    pageSelector: PageSelector,
    organizationSelect: screensOf(() => import('./organizations'))('OrganizationSelect'),
    departmentSelect: screensOf(() => import('./organizations'))('DepartmentTreeSelect'),
  },
  common: {
    SelectNewStore: selection,
    TamoSelectStore: storeScreen('TamoSelectStore'),
    ErpSelectStore: storeScreen('TamoSelectStore'),
    ErpSelectStoreArea: storeScreen('SelectStoreArea'),
    ErpSelectStoreLabel: storeScreen('SelectStoreLabel'),
    selectStoreH5: storeScreen('SelectStoreByIds'),
  },
} satisfies Feature

/** With those of the base application, which take a `postUrl`. */
export const routesWithGivenRequest: ReadonlySet<string> = new Set([
  ...Object.values(withGivenRequest).flatMap(Object.keys),
  'RemoteAppBase.DeprecatedSelectStoreH5',
  'RemoteAppBase.DeprecatedSelectStore',
  'RemoteAppBase.DeprecatedSelectStoreArea',
  'RemoteAppBase.DeprecatedSelectStoreLabel',
  'RemoteAppBase.DeprecatedSelectGoods',
  'RemoteAppBase.DeprecatedNewSelectGoods',
])

export default {
  signedIn: {
    ...withGivenRequest.signedIn,
    filterTemplatePage: screensOf(() => import('./templates'))('FilterTempate'),
  },
  common: {
    ...withGivenRequest.common,
    SelectStore: titled('选择门店'),
    SelectHouse: titled('选择仓库'),
    SelectNewHouse: selection,
    SelectWholeClient: selection,
    SelectRestockingLabel: titled('补货标签'),
    SelectDriver: titled('选择司机'),
    SelectBuyer: titled('选择采购员'),
    SelectWholesaleCustomer: titled('选择批发客户'),
    SelectDistributionLine: titled('选择配送路线'),
    SelectStoreRetail: titled('选择门店'),
    SelectApplicationHouse: selection,
    SelectGoods: titled('选择商品'),
    SelectNewGoods: titled('选择商品'),
    SelectPurchaseGoods: titled('选择商品'),
    SelectCommodity: titled('商品信息'),
    SelectReceiveOrderGoods: titled('添加商品'),
    SelectReturnOrderGoods: titled('添加商品'),
    SelectApplicationStore: selection,
    SelectReceiveOrderSupplier: titled('选择供应商'),
    SelectReturnOrderSupplier: titled('选择供应商'),
    SelectErpStockDetail: titled('选择库存明细'),
    SelectEntryAndExit: selection,
    tamoDatePicker: screensOf(() => import('@tamo/common/widgets/TamoDatePicker'))('TamoDatePicker'),
    TamoNewPage: screen('TamoNewPage'),
  },
} satisfies Feature
